import type { ReactNode } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Avatar } from '../controls/Avatar';
import { Chip } from '../controls/Chip';
import { IconButton } from '../controls/IconButton';
import { AppBar } from '../navigation/AppBar';
import { BottomAppBar } from '../navigation/BottomAppBar';
import { CollapsingAppBar } from '../navigation/CollapsingAppBar';
import './AppBarSamples.css';
import { BarSamples } from './Samples';

const menu = <IconButton label="Open navigation menu" icon={editorIcon('menu')} />;
const search = <IconButton label="Search" icon={editorIcon('search')} />;

/** What lies behind a bar shows how translucent it is. */
const OverContent = ({ children }: { children: ReactNode }) => (
  <div className="app-bar-over-content">
    <div className="samples" inert>
      Behind the AppBar
      <Avatar>AV</Avatar>
      <Chip hasCheckMark isSelected>
        Chip check
      </Chip>
    </div>
    {children}
  </div>
);

export const AppBarSamples = () => (
  <BarSamples>
    <OverContent>
      <AppBar title="AppBar" leading={menu} actions={search} />
    </OverContent>
    {(['small', 'medium', 'large'] as const).map((size) => (
      <OverContent key={size}>
        <CollapsingAppBar isSample size={size} title={`Sliver AppBar, ${size}`} leading={menu} actions={search} />
      </OverContent>
    ))}
  </BarSamples>
);

export const BottomAppBarSample = () => (
  <BarSamples>
    <BottomAppBar>
      {menu}
      <span style={{ flex: 1 }} />
      {search}
      <IconButton label="Favorite" icon={editorIcon('favorite')} />
    </BottomAppBar>
  </BarSamples>
);
