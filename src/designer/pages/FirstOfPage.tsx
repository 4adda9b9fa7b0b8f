import type { ReactNode } from 'react';
import { Button } from '../../toolkit/controls/Button';
import { useViews, type Views } from '../../toolkit/navigation/useViews';
import './FirstOfPage.css';

export interface FirstOfPageProps {
  label: string;
  add: (views: Views) => unknown;
  /** Another way to begin. */
  children?: ReactNode;
}

/** Stands on an empty page, where the first thing will be. */
export function FirstOfPage({ label, add, children }: FirstOfPageProps) {
  const views = useViews();
  return (
    <div className="first-of-page">
      <Button onPress={() => add(views)}>{label}</Button>
      {children}
    </div>
  );
}
