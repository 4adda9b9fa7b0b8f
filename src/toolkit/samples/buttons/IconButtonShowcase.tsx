/*
 * Gathers icons, icon buttons, an avatar and a dropdown button in one group, to compare them and
 * their tooltips. Icons and the avatar get their text from a WithTooltip around them, while the
 * icon buttons take theirs as a label.
 */
import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Avatar } from '../../controls/Avatar';
import { IconButton } from '../../controls/IconButton';
import { IconView } from '../../controls/IconView';
import { WithTooltip } from '../../controls/WithTooltip';
import { Samples } from '../Samples';
import { DropdownButtonShowcase } from './DropdownButtonShowcase';

export function IconButtonShowcase() {
  // One flag picks both the lock's look and the verb in its label: while false the label says
  // "open", and a press turns it to "close".
  const [isOpen, setOpen] = useState(false);
  return (
    <Samples gap="4px 16px">
      <WithTooltip text={'This is\nan Icon'}>
        <IconView icon={editorIcon('add_circle')} />
      </WithTooltip>
      <WithTooltip text={'This is\nan Icon'}>
        <IconView icon={editorIcon('widgets')} />
      </WithTooltip>
      <IconButton label={'This is an\nIconButton'} icon={editorIcon('accessibility')} />
      <IconButton
        label={`This is an IconButton\nIn M3 tap to ${isOpen ? 'close' : 'open'} lock`}
        icon={editorIcon('lock_outlined')}
        selectedIcon={editorIcon('lock_open_outlined')}
        isSelected={isOpen}
        onPress={() => setOpen(!isOpen)}
      />
      <WithTooltip text={'This is a\nCircleAvatar'}>
        <Avatar>CA</Avatar>
      </WithTooltip>
      <DropdownButtonShowcase />
    </Samples>
  );
}
