import type { Views } from '../../toolkit/navigation/useViews';
import { FreeTextEditorPage } from '../FreeTextEditorPage';

/** Of a picture or film, wherever it lies. Gives nothing when the owner goes back. */
export const typeAddress = ({ open }: Views, current = ''): Promise<string | undefined> =>
  open<string>(<FreeTextEditorPage title="Address" initialText={current} hint="https://example.com/picture.jpg" />);
