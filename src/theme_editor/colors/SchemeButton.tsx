import { observer } from 'mobx-react-lite';
import { Button } from 'react-aria-components';
import type { ThemeSettingsStore } from '../../theme_store/ThemeSettingsStore';
import { schemeColorsAt, schemeList } from '../../theming/schemes';
import { Tooltip } from '../../toolkit/controls/Tooltip';
import { useLook } from '../../toolkit/theme/useLook';
import './SchemeButton.css';
import { SchemeSwatch } from './SchemeSwatch';

export interface SchemeButtonProps {
  store: ThemeSettingsStore;
  /** The scheme's index in `schemeList`. */
  index: number;
  isSelected: boolean;
  onPress: (index: number) => void;
}

/** The button of a colour scheme. It re-renders only when the colours of that scheme change. */
export const SchemeButton = observer(function SchemeButton({ store, index, isSelected, onPress }: SchemeButtonProps) {
  const { name } = schemeList[index]!;
  return (
    <Tooltip text={name}>
      <Button
        aria-label={`Set to color scheme ${name}`}
        aria-pressed={isSelected}
        className="ink scheme-button"
        // Tab reaches only the selected scheme. The arrow keys lead to the others.
        excludeFromTabOrder={!isSelected}
        onPress={() => onPress(index)}
      >
        <SchemeSwatch colors={schemeColorsAt(index, store, useLook().brightness)} isCurrent={isSelected} />
      </Button>
    </Tooltip>
  );
});
