import type { FormEvent, ReactNode } from 'react';
import { ProgressBar } from '../../toolkit/controls/ProgressBar';
import { SearchTextField } from '../../toolkit/controls/SearchTextField';
import { AppBar } from '../../toolkit/navigation/AppBar';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { BottomButton } from '../BottomButton';

export interface PickerPageProps<Item> {
  /** The page's title. With `onSearch`, a search field takes its place. */
  title: string;
  search?: string;
  searchHint?: string;
  onSearch?: (text: string) => void;
  isSearching?: boolean;
  actions?: ReactNode;
  isNarrow?: boolean;
  /** The entries with which the page closes. Without any, the button to accept is hidden. */
  chosen: readonly Item[];
  acceptLabel?: string;
  children: ReactNode;
}

/** The page around any list to pick from. */
export function PickerPage<Item>(page: PickerPageProps<Item>) {
  const {
    title,
    search = '',
    searchHint,
    onSearch,
    isSearching,
    actions,
    isNarrow,
    chosen,
    acceptLabel = 'OK',
    children,
  } = page;
  const { close } = useViews();
  /** The Enter key accepts the choice from anywhere in a long list. */
  const submit = (event: FormEvent) => {
    event.preventDefault();
    if (chosen.length > 0) close(chosen);
  };
  const count = chosen.length > 1 ? ` (${chosen.length})` : '';
  return (
    <Page
      label={title}
      isNarrow={isNarrow}
      appBar={
        <AppBar
          title={onSearch ? <SearchTextField hint={searchHint} value={search} onChange={onSearch} /> : title}
          actions={actions}
          bottom={isSearching && <ProgressBar label="Searching" />}
        />
      }
      bottomBar={chosen.length > 0 && <BottomButton label={`${acceptLabel}${count}`} onPress={() => close(chosen)} />}
    >
      <form onSubmit={submit}>
        {children}
        <input type="submit" hidden />
      </form>
    </Page>
  );
}
