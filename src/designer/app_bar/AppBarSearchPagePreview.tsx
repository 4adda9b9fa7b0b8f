import { CollapsingAppBar } from '../../toolkit/navigation/CollapsingAppBar';
import { Page } from '../../toolkit/navigation/Page';
import { BarSearch } from './barParts';

/** The app's search page, where an owner can type and nothing is found. */
export const AppBarSearchPagePreview = () => (
  <Page appBar={null} label="Search">
    <CollapsingAppBar
      isPinned
      title={
        <BarSearch look="rounded" hasBarcode>
          <input type="text" enterKeyHint="search" aria-label="Search" placeholder="Search" />
        </BarSearch>
      }
    />
  </Page>
);
