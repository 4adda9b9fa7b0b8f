import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';

interface NothingFoundProps {
  search: string;
  emptyText?: string;
}

export const NothingFound = ({ search, emptyText = 'There is nothing here yet' }: NothingFoundProps) => (
  <Notice icon={editorIcon('search')} title={search ? `Nothing found for “${search}”` : emptyText} />
);
