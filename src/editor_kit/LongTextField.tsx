import type { Glyph } from '../catalogues/icons/glyph';
import { ClampedText } from '../toolkit/content/ClampedText';
import { useViews } from '../toolkit/navigation/useViews';
import { PageTile } from './PageTile';
import type { RowAction } from './RowButton';
import { type TypeTextOptions, typeText } from './typeText';

export interface LongTextFieldProps<Value extends string | null = string | null>
  extends Omit<TypeTextOptions<Value>, 'title'> {
  label: string;
  icon?: Glyph;
  /** Tells where the text is seen, if owners would expect it elsewhere. */
  note?: string;
  action?: RowAction;
}

export function LongTextField<Value extends string | null>(props: LongTextFieldProps<Value>) {
  const { label, icon, note, action, ...text } = props;
  const views = useViews();
  const { value, help = note } = text;
  const start = value && <ClampedText lines={2}>{value}</ClampedText>;
  return (
    <PageTile
      label={label}
      icon={icon}
      value={
        (start || note) && (
          <>
            {start}
            {note}
          </>
        )
      }
      action={action}
      onPress={() => typeText(views, { ...text, help, title: label })}
    />
  );
}
