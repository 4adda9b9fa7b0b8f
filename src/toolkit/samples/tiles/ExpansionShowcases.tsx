import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { FoldOutPanels } from '../../controls/FoldOutPanels';
import { FoldOutTile } from '../../controls/FoldOutTile';
import { IconButton } from '../../controls/IconButton';
import { IconView } from '../../controls/IconView';
import { ListTile } from '../../controls/ListTile';

export function ExpansionTileShowcase() {
  const [isOpen, onOpenChange] = useState(false);
  const ownArrow = <IconView icon={editorIcon(isOpen ? 'arrow_drop_down_circle' : 'arrow_drop_down')} />;
  return (
    <>
      <FoldOutTile title="ExpansionTile 1" subtitle="Trailing expansion arrow icon">
        <ListTile title="This is tile number 1" />
      </FoldOutTile>
      <FoldOutTile
        title="ExpansionTile 2"
        subtitle="Custom expansion arrow icon"
        trailing={ownArrow}
        {...{ isOpen, onOpenChange }}
      >
        <ListTile title="This is tile number 2" />
      </FoldOutTile>
      <FoldOutTile title="ExpansionTile 3" subtitle="Leading expansion arrow icon" arrow="leading">
        <ListTile title="This is tile number 3" />
      </FoldOutTile>
    </>
  );
}

/** The number of panels that can't be removed. */
const FIXED = 3;

export function ExpansionPanelListShowcase() {
  const [panels, setPanels] = useState([0, 1, 2, 3, 4, 5]);
  const remove = (id: number) => setPanels(panels.filter((other) => other !== id));
  return (
    <FoldOutPanels>
      {panels.map((id) => (
        <FoldOutTile key={id} title={`ExpansionPanelList tile ${id}`}>
          <ListTile
            title={`This is ExpansionPanel item number ${id}`}
            subtitle={
              id < FIXED
                ? 'This panel is fixed here and cannot be removed. Items numbered 3 and higher can be removed.'
                : 'To delete this panel, tap the trash can icon'
            }
            trailing={
              id >= FIXED && <IconButton label="Delete" icon={editorIcon('delete')} onPress={() => remove(id)} />
            }
          />
        </FoldOutTile>
      ))}
    </FoldOutPanels>
  );
}
