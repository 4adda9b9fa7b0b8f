import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../controls/IconButton';
import { BottomAppBar } from '../../navigation/BottomAppBar';
import { SampleHeading } from '../SampleHeading';
import { BarSamples, type WithHeading } from '../Samples';

export const BottomAppBarShowcase = ({ showHeading }: WithHeading) => (
  <BarSamples>
    <BottomAppBar>
      <IconButton label="Open navigation menu" icon={editorIcon('menu')} />
      <span style={{ flex: 1 }} />
      <IconButton label="Search" icon={editorIcon('search')} />
      <IconButton label="Favorite" icon={editorIcon('favorite')} />
    </BottomAppBar>
    {showHeading && (
      <SampleHeading title="BottomAppBar">
        It has the scheme’s surface color: in Material 2 with elevation 8, in Material 3 with elevation 3, a tint and no
        shadow.
      </SampleHeading>
    )}
  </BarSamples>
);
