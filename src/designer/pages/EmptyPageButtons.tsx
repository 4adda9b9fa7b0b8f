import type { ReactNode } from 'react';
import { Button } from '../../toolkit/controls/Button';
import { useViews, type Views } from '../../toolkit/navigation/useViews';
import { AsInEditor } from '../../toolkit/theme/AsInEditor';
import './EmptyPageButtons.css';

export interface EmptyPageButtonsProps {
  /** The label of the button that calls `add`. */
  label: string;
  add: (views: Views) => unknown;
  /** Further buttons, such as "Start with a template". */
  children?: ReactNode;
}

/** Buttons on an empty page. One of them adds its first block or menu group. */
export function EmptyPageButtons({ label, add, children }: EmptyPageButtonsProps) {
  const views = useViews();
  return (
    <div className="empty-page-buttons">
      <AsInEditor>
        <Button onPress={() => add(views)}>{label}</Button>
        {children}
      </AsInEditor>
    </div>
  );
}
