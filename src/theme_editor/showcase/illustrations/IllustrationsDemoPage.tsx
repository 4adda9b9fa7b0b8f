import { useRef, useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Divider } from '../../../toolkit/controls/Divider';
import { TileGrid } from '../../../toolkit/layouts/TileGrid';
import { useFromSize } from '../../../toolkit/layouts/useFromSize';
import { Page } from '../../../toolkit/navigation/Page';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import { DemoAboutButton } from '../DemoAboutButton';
import { IllustrationGridTile, randomTile } from './IllustrationGridTile';
import { IllustrationsDemoDrawer, IllustrationsDemoNavigationBar } from './IllustrationsDemoNavigation';
import './IllustrationsDemoPage.css';
import { IllustrationsDemoExplanation, IllustrationsDemoHeader } from './IllustrationsIntro';
import { responsiveLayoutFor } from './responsiveLayoutFor';

const TILES = 1000;

const layoutIn = (width: number, height: number) =>
  responsiveLayoutFor(height > width ? 'portrait' : 'landscape', width);

const about = (
  <DemoAboutButton name="Undraw images" icon={editorIcon('local_florist_outlined')}>
    Shows how an app colors its illustrations to match its theme, and what a navigation bar and a navigation drawer look
    like in it.
  </DemoAboutButton>
);

export function IllustrationsDemoPage({ store }: ThemeViewProps) {
  const body = useRef<HTMLDivElement>(null);
  const { columns, gutter } = useFromSize(body, layoutIn);
  const [tiles] = useState(() => Array.from({ length: TILES }, randomTile));
  return (
    <Page
      title="Undraw"
      actions={about}
      drawer={<IllustrationsDemoDrawer store={store} />}
      bottomBar={<IllustrationsDemoNavigationBar />}
    >
      <div ref={body} className="illustrations-demo">
        <IllustrationsDemoHeader />
        <Divider />
        <IllustrationsDemoExplanation />
        <TileGrid items={tiles} columns={columns / 2} ratio={1.4} rowGap={gutter / 2} columnGap={gutter / 2}>
          {(tile) => <IllustrationGridTile tile={tile} borderWidth={columns / 2 + 4} />}
        </TileGrid>
      </div>
    </Page>
  );
}
