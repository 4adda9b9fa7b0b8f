import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Card } from '../../controls/Card';
import { DividedRowCard } from '../../controls/DividedRowCard';
import { Divider } from '../../controls/Divider';
import { ExplainedListTile } from '../../controls/ExplainedListTile';
import { ExplainedSwitchTile } from '../../controls/ExplainedSwitchTile';
import { IconButton } from '../../controls/IconButton';
import { IconView } from '../../controls/IconView';
import { ListTile } from '../../controls/ListTile';
import { CardSamples } from '../../samples/CardSamples';

const nothing = () => {};

export default function Tiles() {
  const icon = <IconView icon={editorIcon('palette_outlined')} />;
  return (
    <>
      <ListTile title="One line" leading={icon} trailing="Trailing" onPress={nothing} />
      <ListTile
        title="Two lines"
        subtitle="With a button of its own"
        leading={icon}
        trailing={<IconButton label="More" icon={editorIcon('more_vert')} />}
        onPress={nothing}
      />
      <Divider height={1} />
      <ListTile
        title="Three lines"
        subtitle="A subtitle that needs the second line to say all that it has to say about this"
        leading={icon}
        isThreeLine
        onPress={nothing}
      />
      <ListTile title="Selected" subtitle="In the theme's colour" leading={icon} isSelected onPress={nothing} />
      <ListTile title="Disabled" subtitle="Can't be pressed" leading={icon} isDisabled onPress={nothing} />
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
      {(['elevated', 'filled', 'outlined'] as const).map((kind) => (
        <Card key={kind} kind={kind} onPress={nothing} style={{ padding: 16, marginBlock: 8 }}>
          {kind}
        </Card>
      ))}
      <CardSamples />
      {['Divided', 'rows'].map((title) => (
        <DividedRowCard key={title}>
          <ListTile title={title} />
        </DividedRowCard>
      ))}
    </>
  );
}
