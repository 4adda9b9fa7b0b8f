import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../controls/IconButton';
import { AppBar } from '../../navigation/AppBar';
import { TabBar } from '../../navigation/TabBar';
import { Tabs } from '../../navigation/Tabs';
import { AppBarShowcase } from '../../samples/bars/AppBarShowcase';
import { BottomAppBarShowcase } from '../../samples/bars/BottomAppBarShowcase';
import { TabBarForAppBarShowcase, TabBarForBackgroundShowcase } from '../../samples/bars/TabBarShowcases';
import { SampleColumn } from '../../samples/Samples';

const manyTabs = Array.from({ length: 8 }, (_, index) => ({ label: `Many ${index + 1}` }));

const back = <IconButton label="Back" icon={editorIcon('arrow_back')} />;
const actions = (['search', 'event', 'more_vert'] as const).map((name) => (
  <IconButton key={name} label={name} icon={editorIcon(name)} />
));
const centered = [
  { title: 'Centered' },
  { title: 'Centered', leading: back, actions },
  { title: 'A title that is too long for the middle', leading: back, actions },
];

export default function Bars() {
  return (
    <SampleColumn>
      <AppBarShowcase />
      <TabBarForAppBarShowcase />
      <TabBarForBackgroundShowcase />
      <Tabs tabs={manyTabs}>
        <AppBar title="Many tabs" bottom={<TabBar label="More" isScrollable />} />
      </Tabs>
      {centered.map((bar, index) => (
        <AppBar key={index} isCentered {...bar} />
      ))}
      <BottomAppBarShowcase showHeading />
    </SampleColumn>
  );
}
