import type { Views } from '../toolkit/navigation/useViews';
import { FreeTextEditorPage, type FreeTextEditorPageProps } from './FreeTextEditorPage';

export interface TypeTextOptions<Value extends string | null = string | null>
  extends Omit<FreeTextEditorPageProps, 'initialText' | 'onChange'> {
  value: Value;
  onChange: (text: string | Value) => void;
  /** Returns what a typed text becomes, such as a link with "https://" in front. */
  complete?: (text: string) => string;
}

/**
 * Opens a page on which the owner types a text. Each letter counts at once, so that previews show it and a reload keeps
 * it. Going back restores `value`.
 */
export async function typeText<Value extends string | null>(
  { open }: Views,
  { value, onChange, complete = String, ...page }: TypeTextOptions<Value>,
) {
  const before = value ?? '';
  const text = await open<string>(
    <FreeTextEditorPage
      {...page}
      initialText={before}
      onChange={(typed) => onChange(typed === before ? value : complete(typed))}
    />,
  );
  if (text !== undefined) onChange(complete(text));
}
