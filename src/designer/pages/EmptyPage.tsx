import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';

/** Says it where a page is only looked at. */
export const EmptyPage = () => (
  <Notice icon={editorIcon('dashboard_outlined')} title="This page is empty">
    Your customers will see what you put on it.
  </Notice>
);
