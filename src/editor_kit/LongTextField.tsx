import type { Glyph } from '../catalogues/icons/glyph';
import { ClampedText } from '../toolkit/content/ClampedText';
import { useViews } from '../toolkit/navigation/useViews';
import { FreeTextEditorPage, type FreeTextEditorPageProps } from './FreeTextEditorPage';
import { PageTile } from './PageTile';
import type { RowAction } from './RowButton';

export interface LongTextFieldProps extends Omit<FreeTextEditorPageProps, 'title' | 'initialText'> {
  label: string;
  icon?: Glyph;
  value: string | null;
  onChange: (text: string) => void;
  action?: RowAction;
}

export function LongTextField({ label, icon, value, onChange, action, ...page }: LongTextFieldProps) {
  const { open } = useViews();
  const type = async () => {
    const text = await open<string>(<FreeTextEditorPage {...page} title={label} initialText={value ?? ''} />);
    if (text !== undefined) onChange(text);
  };
  return (
    <PageTile
      label={label}
      icon={icon}
      value={value && <ClampedText lines={2}>{value}</ClampedText>}
      action={action}
      onPress={type}
    />
  );
}
