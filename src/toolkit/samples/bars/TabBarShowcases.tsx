import { TabBar } from '../../navigation/TabBar';
import { Tabs } from '../../navigation/Tabs';
import { SampleHeading } from '../SampleHeading';
import { sampleDestinations } from './sampleDestinations';
import './TabBarShowcases.css';

export const TabBarForAppBarShowcase = () => (
  <div>
    <div className="tab-bar-strip" data-in-app-bar>
      <Tabs tabs={sampleDestinations('18')}>
        <TabBar label="In an AppBar" />
      </Tabs>
    </div>
    <SampleHeading title="TabBar in an AppBar">
      If your app has its TabBars in AppBars only, the style “forAppBar” is always easy to read.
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
      If your app has its TabBars on background and surface colors only, the style “forBackground” is always easy to
      read.
    </SampleHeading>
  </div>
);
