import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Avatar } from '../../controls/Avatar';
import { Badge } from '../../controls/Badge';
import { Chip } from '../../controls/Chip';
import { FoldOutTile } from '../../controls/FoldOutTile';
import { IconView } from '../../controls/IconView';
import { ListTile } from '../../controls/ListTile';
import { StarBar } from '../../controls/StarBar';

const nothing = () => {};

export default function Chips() {
  const [isOn, setOn] = useState(true);
  const toggle = { isSelected: isOn, onChange: setOn };
  return (
    <>
      <div className="gallery-samples">
        <Chip onDelete={nothing}>Chip</Chip>
        <Chip icon={editorIcon('settings')} onPress={nothing}>
          Action
        </Chip>
        <Chip icon={editorIcon('settings')} onPress={nothing} isDisabled>
          Action
        </Chip>
        <Chip hasCheckMark {...toggle}>
          Filter
        </Chip>
        <Chip hasCheckMark isSelected={false}>
          Filter
        </Chip>
        <Chip {...toggle}>Choice</Chip>
        <Chip {...toggle} onDelete={nothing}>
          Input
        </Chip>
        <Chip isSelected onDelete={nothing} isDisabled>
          Input
        </Chip>
      </div>
      <div className="gallery-samples">
        <Badge text={3}>
          <IconView icon={editorIcon('mail')} />
        </Badge>
        <Badge text="999+">
          <IconView icon={editorIcon('mail')} />
        </Badge>
        <Badge>
          <IconView icon={editorIcon('mail')} />
        </Badge>
        <Avatar>CA</Avatar>
        <StarBar rating={3.4} />
        <StarBar rating={4.5} size={12} />
      </div>
      <FoldOutTile title="Fold out" subtitle="Arrow at the end">
        <ListTile title="Inside" />
      </FoldOutTile>
      <FoldOutTile title="Fold out" arrow="leading" isOpen>
        <ListTile title="Inside" />
      </FoldOutTile>
    </>
  );
}
