import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { CheckBoxTile } from '../../controls/CheckBoxTile';
import { Divider } from '../../controls/Divider';
import { IconView } from '../../controls/IconView';
import { ListTile } from '../../controls/ListTile';
import { RadioGroup } from '../../controls/RadioGroup';
import { RadioTile, type RadioTileProps } from '../../controls/RadioTile';
import { SwitchTile } from '../../controls/SwitchTile';

const icon = <IconView icon={editorIcon('info')} />;
const tile = { leading: icon, trailing: 'Trailing', onPress: () => {} };

export const ListTileShowcase = () => (
  <>
    <ListTile {...tile} title="ListTile" subtitle="List tile sub title" />
    <ListTile {...tile} title="ListTile selected" subtitle="Selected list tile sub title" isSelected />
    <ListTile {...tile} title="ListTile disabled" subtitle="Selected list tile sub title" isDisabled />
  </>
);

const switchTile = { leading: icon, title: 'SwitchListTile' };
const switchIsOn = 'The switch list tile is ON';

/** The sample switches react to a touch, but never change. */
export const SwitchListTileShowcase = () => (
  <>
    <SwitchTile {...switchTile} subtitle="The switch list tile is OFF" isSelected={false} />
    <SwitchTile {...switchTile} subtitle={switchIsOn} isSelected />
    <SwitchTile {...switchTile} title="SwitchListTile disabled" subtitle={switchIsOn} isSelected isDisabled />
  </>
);

const checkBoxTile = { leading: icon, title: 'CheckboxListTile' };
const isChecked = 'The checkbox list tile is checked';

export const CheckboxListTileShowcase = () => (
  <>
    <CheckBoxTile {...checkBoxTile} subtitle="The checkbox list tile is unchecked" isSelected={false} />
    <CheckBoxTile {...checkBoxTile} subtitle={isChecked} isSelected />
    <CheckBoxTile
      {...checkBoxTile}
      subtitle="The checkbox list tile is null in tristate"
      isSelected={false}
      isIndeterminate
    />
    <CheckBoxTile {...checkBoxTile} title="CheckboxListTile disabled" subtitle={isChecked} isSelected isDisabled />
  </>
);

/** Each radio tile has a group of its own, because several of them are selected at the same time. */
const LoneRadioTile = (props: Omit<RadioTileProps, 'value'> & { isChosen?: boolean }) => {
  const { isChosen = true, title = 'RadioListTile', ...rest } = props;
  return (
    <RadioGroup label={String(props.subtitle)} value={isChosen ? 'one' : null}>
      <RadioTile {...rest} value="one" title={title} trailing={icon} />
    </RadioGroup>
  );
};

export const RadioListTileShowcase = () => (
  <>
    <LoneRadioTile subtitle="The radio option is unselected" isChosen={false} />
    <LoneRadioTile subtitle="The radio option is selected" />
    <LoneRadioTile subtitle="The radio option and list tile is selected" isSelected />
    <LoneRadioTile title="RadioListTile disabled" subtitle="The radio option is selected" isDisabled />
  </>
);

export const AllListTilesShowcase = () => (
  <>
    <ListTileShowcase />
    <Divider height={1} />
    <SwitchListTileShowcase />
    <Divider height={1} />
    <CheckboxListTileShowcase />
    <Divider height={1} />
    <RadioListTileShowcase />
  </>
);
