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
  /** Tells where the text is seen, if owners would expect it elsewhere. */
  note?: string;
  action?: RowAction;
}

export function LongTextField({ label, icon, value, onChange, note, action, ...page }: LongTextFieldProps) {
  const { open } = useViews();
  const type = async () => {
    const text = await open<string>(
      <FreeTextEditorPage {...page} help={page.help ?? note} title={label} initialText={value ?? ''} />,
    );
    if (text !== undefined) onChange(text);
  };
  const start = value && <ClampedText lines={2}>{value}</ClampedText>;
  return (
    <PageTile
      label={label}
      icon={icon}
      value={
        note ? (
          <>
            {start}
            {note}
          </>
        ) : (
          start
        )
      }
      action={action}
      onPress={type}
    />
  );
}
