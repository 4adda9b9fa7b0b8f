import type { ReactNode } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Avatar } from '../../controls/Avatar';
import { IconButton } from '../../controls/IconButton';
import { StatusBar } from '../../device/SystemBars';
import { AppBar } from '../../navigation/AppBar';
import { CollapsingAppBar } from '../../navigation/CollapsingAppBar';
import { BarSamples } from '../Samples';
import './AppBarShowcase.css';
import { OverContent } from './OverContent';

const buttons = {
  leading: <IconButton label="Open navigation menu" icon={editorIcon('menu')} />,
  actions: <IconButton label="Search" icon={editorIcon('search')} />,
};

const slivers = [
  { size: 'small', title: 'Small sliver' },
  { size: 'medium', title: 'Medium sliver' },
  { size: 'large', title: 'Large sliver' },
] as const;

const OnPage = ({ children }: { children: ReactNode }) => (
  <OverContent
    at="top"
    behind={
      <>
        Behind the AppBar
        <Avatar>AV</Avatar>
      </>
    }
  >
    {children}
  </OverContent>
);

export const AppBarShowcase = () => (
  <BarSamples>
    <OnPage>
      <div className="under-status-bar">
        <AppBar title="AppBar" {...buttons} />
        <StatusBar platform="Android" />
      </div>
    </OnPage>
    <OnPage>
      <AppBar isScrolled title="Scrolled" {...buttons} />
    </OnPage>
    {slivers.map(({ size, title }) => (
      <OnPage key={size}>
        <CollapsingAppBar isSample {...{ size, title }} {...buttons} />
      </OnPage>
    ))}
  </BarSamples>
);
