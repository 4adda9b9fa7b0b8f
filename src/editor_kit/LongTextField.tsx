import { ClampedText } from '../toolkit/content/ClampedText';
import { useViews } from '../toolkit/navigation/useViews';
import { FreeTextEditorPage, type FreeTextEditorPageProps } from './FreeTextEditorPage';
import { PageTile, type Unset } from './PageTile';

export interface LongTextFieldProps extends Omit<FreeTextEditorPageProps, 'title' | 'initialText'> {
  label: string;
  value: string | null;
  onChange: (text: string) => void;
  unset?: Unset;
}

/** A text that is typed on a page of its own. */
export function LongTextField({ label, value, onChange, unset, ...page }: LongTextFieldProps) {
  const { open } = useViews();
  const type = async () => {
    const text = await open<string>(<FreeTextEditorPage {...page} title={label} initialText={value ?? ''} />);
    if (text !== undefined) onChange(text);
  };
  return (
    <PageTile
      label={label}
      value={value && <ClampedText lines={2}>{value}</ClampedText>}
      unset={unset}
      onPress={type}
    />
  );
}
