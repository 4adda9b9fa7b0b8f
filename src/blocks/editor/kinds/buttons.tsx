import { newMenuItem } from '../../../model/menuItem';
import { ButtonStyleRadios } from '../children/ButtonStyleRadios';
import { buttons } from '../children/childKinds';
import { kindsOf } from './BlockKind';
import { sampleContacts } from './sampleTexts';

const contactButtons = () => Object.entries(sampleContacts).map(([title, leading]) => newMenuItem({ title, leading }));

export const buttonKinds = kindsOf(
  {
    group: 'Buttons',
    children: buttons,
    style: [{ control: 'custom', draw: (block) => <ButtonStyleRadios block={block} /> }],
  },
  {
    buttonList: { initialValues: () => ({ children: contactButtons() }) },
    buttonGrid: {
      initialValues: () => ({ childWidth: 100, childHeight: 24, children: contactButtons() }),
    },
  },
);
