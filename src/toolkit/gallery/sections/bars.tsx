import { AppBar } from '../../navigation/AppBar';
import { TabBar } from '../../navigation/TabBar';
import { Tabs } from '../../navigation/Tabs';
import { AppBarShowcase } from '../../samples/bars/AppBarShowcase';
import { BottomAppBarShowcase } from '../../samples/bars/BottomAppBarShowcase';
import { TabBarForAppBarShowcase, TabBarForBackgroundShowcase } from '../../samples/bars/TabBarShowcases';
import { SampleColumn } from '../../samples/Samples';

const manyTabs = Array.from({ length: 8 }, (_, index) => ({ label: `Many ${index + 1}` }));

export default function Bars() {
  return (
    <SampleColumn>
      <AppBarShowcase />
      <TabBarForAppBarShowcase />
      <TabBarForBackgroundShowcase />
      <Tabs tabs={manyTabs}>
        <AppBar title="Many tabs" bottom={<TabBar label="More" isScrollable />} />
      </Tabs>
      <BottomAppBarShowcase showHeading />
    </SampleColumn>
  );
}
