import { iconFamilies } from '../../../catalogues/icons/iconFamilies';
import { newMenuItem } from '../../../model/menuItem';
import { ButtonStyleRadios } from '../children/ButtonStyleRadios';
import { buttons } from '../children/childKinds';
import { kindsOf } from './BlockKind';

const contactButtons = () => [
  newMenuItem({ title: 'Chat with us', leading: `${iconFamilies.cupertino}.chat_bubble` }),
  newMenuItem({ title: 'Contact us', leading: `${iconFamilies.cupertino}.heart` }),
];

export const buttonKinds = kindsOf(
  {
    group: 'Buttons',
    children: buttons,
    style: [{ control: 'custom', draw: (block) => <ButtonStyleRadios block={block} /> }],
  },
  {
    buttonList: { fresh: () => ({ children: contactButtons() }) },
    buttonGrid: {
      fresh: () => ({ childWidth: 100, childHeight: 24, children: contactButtons() }),
    },
  },
);
