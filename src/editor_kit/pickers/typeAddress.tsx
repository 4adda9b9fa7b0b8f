import { webAddressOf } from '../../platform/webAddressOf';
import type { Views } from '../../toolkit/navigation/useViews';
import { asAddress } from '../asAddress';
import { FreeTextEditorPage } from '../FreeTextEditorPage';

/** The names of files may have spaces in them. */
const completed = (typed: string) => webAddressOf(typed.trim().replaceAll(' ', '%20'));

/** Asks for the address of a picture or video, anywhere on the web. It may be left empty. */
export async function typeAddress({ open }: Views, current = ''): Promise<string | undefined> {
  const typed = await open<string>(
    <FreeTextEditorPage
      title="Address"
      {...asAddress}
      initialText={current}
      hint="https://example.com/picture.jpg"
      problemOf={(text) => (text.trim() && !completed(text) ? 'Please enter valid url' : undefined)}
    />,
  );
  return typed && (completed(typed) ?? '');
}
