import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';

/** Shown for a page without content where it can't be edited. */
export const EmptyPage = () => (
  <Notice icon={editorIcon('dashboard_outlined')} title="This page is empty">
    Your customers will see what you put on it.
  </Notice>
);
