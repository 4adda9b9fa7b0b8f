import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { DividedRowCard } from '../../controls/DividedRowCard';
import { Divider } from '../../controls/Divider';
import { ExplainedListTile } from '../../controls/ExplainedListTile';
import { ExplainedSwitchTile } from '../../controls/ExplainedSwitchTile';
import { IconButton } from '../../controls/IconButton';
import { IconView } from '../../controls/IconView';
import { ListTile } from '../../controls/ListTile';
import { ExpansionPanelListShowcase, ExpansionTileShowcase } from '../../samples/tiles/ExpansionShowcases';
import { ListTileShowcase } from '../../samples/tiles/ListTileShowcases';

const nothing = () => {};

export default function Tiles() {
  const icon = <IconView icon={editorIcon('palette_outlined')} />;
  return (
    <>
      <ListTileShowcase />
      <ListTile title="One line" leading={icon} />
      <ListTile
        title="Two lines"
        subtitle="With a button of its own"
        leading={icon}
        trailing={<IconButton label="More" icon={editorIcon('more_vert')} />}
        onPress={nothing}
      />
      <Divider height={1} />
      <ListTile title="Dense" subtitle="Needs less room" leading={icon} isDense />
      <ExplainedListTile
        title="Explained"
        explanation="What this is about, in a few words that nobody has to read."
        onPress={nothing}
      />
      <ExplainedSwitchTile
        title="Explained switch"
        explanation="What it changes. It can be read although the switch is off limits."
        isDisabled
      />
      <ExpansionTileShowcase />
      <br />
      <ExpansionPanelListShowcase />
      <br />
      {['Divided', 'rows'].map((title) => (
        <DividedRowCard key={title}>
          <ListTile title={title} />
        </DividedRowCard>
      ))}
    </>
  );
}
