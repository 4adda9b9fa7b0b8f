import type { ReactNode } from 'react';
import { Button } from '../../toolkit/controls/Button';
import { useViews, type Views } from '../../toolkit/navigation/useViews';
import './FirstOfPage.css';

export interface FirstOfPageProps {
  label: string;
  add: (views: Views) => unknown;
  /** Further buttons, such as "Start with a template". */
  children?: ReactNode;
}

/** The button on an empty page that adds its first block or menu group. */
export function FirstOfPage({ label, add, children }: FirstOfPageProps) {
  const views = useViews();
  return (
    <div className="first-of-page">
      <Button onPress={() => add(views)}>{label}</Button>
      {children}
    </div>
  );
}
