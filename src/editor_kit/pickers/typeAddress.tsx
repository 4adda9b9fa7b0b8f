import type { Views } from '../../toolkit/navigation/useViews';
import { FreeTextEditorPage } from '../FreeTextEditorPage';

/** Asks for the address of a picture or film, anywhere on the web. */
export async function typeAddress({ open }: Views, current = ''): Promise<string | undefined> {
  const page = <FreeTextEditorPage title="Address" initialText={current} hint="https://example.com/picture.jpg" />;
  return (await open<string>(page))?.trim();
}
