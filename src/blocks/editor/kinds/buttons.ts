import { iconFamilies } from '../../../catalogues/icons/iconFamilies';
import { newMenuItem } from '../../../model/menuItem';
import { buttons } from '../children/childKinds';
import { kindsOf } from './BlockKind';
import { styleRadios } from './styleRows';

const contactButtons = () => [
  newMenuItem({ title: 'Chat with us', leading: `${iconFamilies.cupertino}.chat_bubble` }),
  newMenuItem({ title: 'Contact us', leading: `${iconFamilies.cupertino}.heart` }),
];

export const buttonKinds = kindsOf(
  { group: 'Buttons', children: buttons, style: [styleRadios(6)] },
  {
    buttonList: { label: 'Buttons List', fresh: () => ({ children: contactButtons() }) },
    buttonGrid: {
      label: 'Buttons Grid',
      fresh: () => ({ childWidth: 100, childHeight: 24, children: contactButtons() }),
    },
  },
);
