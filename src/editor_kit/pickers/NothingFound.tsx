import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';

export const NothingFound = ({ search }: { search: string }) => (
  <Notice icon={editorIcon('search')} title={search ? `Nothing found for “${search}”` : 'There is nothing here yet'} />
);
