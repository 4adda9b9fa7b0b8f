import { editorIcon } from '../../catalogues/icons/editorIcons';
import { IconButton } from '../controls/IconButton';
import { AppBar } from '../navigation/AppBar';
import { BottomAppBar } from '../navigation/BottomAppBar';
import { CollapsingAppBar } from '../navigation/CollapsingAppBar';
import './Samples.css';

const menu = <IconButton label="Open navigation menu" icon={editorIcon('menu')} />;
const search = <IconButton label="Search" icon={editorIcon('search')} />;

export const AppBarSamples = () => (
  <div className="bar-samples">
    <AppBar title="AppBar" leading={menu} actions={search} />
    {(['small', 'medium', 'large'] as const).map((size) => (
      <CollapsingAppBar
        key={size}
        isSample
        size={size}
        title={`Sliver AppBar, ${size}`}
        leading={menu}
        actions={search}
      />
    ))}
  </div>
);

export const BottomAppBarSample = () => (
  <BottomAppBar>
    {menu}
    <span style={{ flex: 1 }} />
    {search}
    <IconButton label="Favorite" icon={editorIcon('favorite')} />
  </BottomAppBar>
);
