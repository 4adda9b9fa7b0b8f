import { Button } from '../../toolkit/controls/Button';
import { useViews, type Views } from '../../toolkit/navigation/useViews';
import './FirstOfPage.css';

export interface FirstOfPageProps {
  label: string;
  add: (views: Views) => unknown;
}

/** Stands on an empty page, where the first thing will be. */
export function FirstOfPage({ label, add }: FirstOfPageProps) {
  const views = useViews();
  return (
    <div className="first-of-page">
      <Button onPress={() => add(views)}>{label}</Button>
    </div>
  );
}
