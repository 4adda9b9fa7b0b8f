import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';

interface NothingFoundProps {
  search: string;
  scope?: string;
  emptyText?: string;
}

export const NothingFound = ({ search, scope, emptyText = 'There is nothing here yet' }: NothingFoundProps) => (
  <Notice
    icon={editorIcon('search')}
    title={search ? `Nothing found for “${search}”${scope ? ` in ${scope}` : ''}` : emptyText}
  />
);
