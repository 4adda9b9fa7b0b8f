import type { Views } from '../toolkit/navigation/useViews';
import { asAddress } from './asAddress';
import { FreeTextEditorPage, type FreeTextEditorPageProps } from './FreeTextEditorPage';

export interface TypeTextOptions<Value extends string | null = string | null>
  extends Omit<FreeTextEditorPageProps, 'initialText' | 'onChange'> {
  value: Value;
  onChange: (text: string | Value) => void;
  /** Returns what a typed text becomes, such as a link with "https://" in front. Without a result, the text stays. */
  complete?: (text: string) => string | undefined;
}

/**
 * Opens a page on which the owner types a text. Each letter counts at once, so that previews show it and a reload keeps
 * it. Going back restores `value`.
 */
export async function typeText<Value extends string | null>(
  { open }: Views,
  { value, onChange, complete, ...page }: TypeTextOptions<Value>,
) {
  const before = value ?? '';
  const store = (typed: string) => onChange(complete?.(typed) ?? typed);
  const text = await open<string>(
    <FreeTextEditorPage
      {...(complete && asAddress)}
      {...page}
      initialText={before}
      onChange={(typed) => (typed === before ? onChange(value) : store(typed))}
    />,
  );
  if (text !== undefined) store(text);
}
