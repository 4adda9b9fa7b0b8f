import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import '../../../editor_kit/PanelRows.css';
import { SliderNumberField } from '../../../editor_kit/SliderNumberField';
import { firstStyle, type Groups, styleIcons } from './allIcons';
import { IconColorFields } from './IconColorFields';
import { IconRoles } from './IconRoles';
import { elevationSlider, radiusSlider } from './iconStyleRows';

export interface AllIconsRowsProps {
  groups: Groups;
  /** Further rows, below the colours. */
  children?: ReactNode;
}

/**
 * Rows that restyle all icons of a menu at once. They show the style of its first icon, and only `children` if there is
 * none.
 */
export const AllIconsRows = observer(function AllIconsRows({ groups, children }: AllIconsRowsProps) {
  const style = firstStyle(groups);
  if (!style) return children;
  return (
    <section aria-label="All icons">
      <h2 className="panel-heading">All icons</h2>
      <IconRoles groups={groups} />
      <IconColorFields icon={style} restyle={(lookOf) => styleIcons(groups, (_index, icon) => lookOf(icon))} />
      {children}
      <SliderNumberField
        {...radiusSlider}
        value={style.borderRadius}
        onChange={(borderRadius) => styleIcons(groups, () => ({ borderRadius }))}
      />
      <SliderNumberField
        {...elevationSlider}
        value={style.elevation}
        onChange={(elevation) => styleIcons(groups, () => ({ elevation }))}
      />
    </section>
  );
});
