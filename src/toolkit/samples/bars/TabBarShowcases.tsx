import { observer } from 'mobx-react-lite';
import { TabBar } from '../../navigation/TabBar';
import { Tabs } from '../../navigation/Tabs';
import { type Argb, blendOver, contrastOn, READABLE } from '../../theme/color';
import type { Theme } from '../../theme/Theme';
import { useFromTheme } from '../../theme/useFromTheme';
import { SampleHeading } from '../SampleHeading';
import { sampleDestinations } from './sampleDestinations';
import './TabBarShowcases.css';

/** The samples show tab bars as they will look in the app, so a text warns of labels that are hard to read. */
const HardToRead = observer(function HardToRead({ groundOf }: { groundOf: (theme: Theme) => Argb }) {
  const isHard = useFromTheme((theme) => {
    const { selected, unselected } = theme.components.tabBar;
    const ground = blendOver(groundOf(theme), theme.colors.surface);
    return [selected, unselected].some((label) => contrastOn(ground, label) < READABLE);
  });
  return isHard && <strong> Your theme makes these labels hard to read, in your app, too.</strong>;
});

export const TabBarForAppBarShowcase = () => (
  <div>
    <div className="tab-bar-strip" data-in-app-bar>
      <Tabs tabs={sampleDestinations('18')}>
        <TabBar label="In an AppBar" />
      </Tabs>
    </div>
    <SampleHeading title="TabBar in an AppBar">
      If your app has its TabBars in AppBars only, the style “forAppBar” suits them best.
      <HardToRead groundOf={({ components }) => components.appBar.background} />
    </SampleHeading>
  </div>
);

export const TabBarForBackgroundShowcase = () => (
  <div>
    <div className="tab-bar-strip">
      <Tabs tabs={sampleDestinations('+99')}>
        <TabBar label="On a surface" />
      </Tabs>
    </div>
    <SampleHeading title="TabBar on a surface">
      If your app has its TabBars on background and surface colors only, the style “forBackground” suits them best.
      <HardToRead groundOf={({ colors }) => colors.surface} />
    </SampleHeading>
  </div>
);
