import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Avatar } from '../../controls/Avatar';
import { Chip } from '../../controls/Chip';
import { Samples } from '../Samples';

const nothing = () => {};
const settings = editorIcon('settings');
const states = [
  { isSelected: true, isDisabled: false },
  { isSelected: true, isDisabled: true },
  { isSelected: false, isDisabled: false },
  { isSelected: false, isDisabled: true },
];

export const ChipShowcase = () => (
  <Samples>
    <Chip onDelete={nothing}>Chip</Chip>
    <Chip avatar={<Avatar size={24}>C</Avatar>}>Chip</Chip>
    <Chip icon={settings} onPress={nothing}>
      ActionChip
    </Chip>
    <Chip icon={settings} onPress={nothing} isDisabled>
      ActionChip
    </Chip>
    {states.map((state, index) => (
      <Chip key={index} hasCheckMark {...state}>
        FilterChip
      </Chip>
    ))}
    {states.map((state, index) => (
      <Chip key={index} {...state}>
        ChoiceChip
      </Chip>
    ))}
    {states.map((state, index) => (
      <Chip key={index} hasCheckMark {...state} onDelete={nothing}>
        InputChip
      </Chip>
    ))}
  </Samples>
);
