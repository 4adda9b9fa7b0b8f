import { observer } from 'mobx-react-lite';
import { usePopupMenu } from '../../toolkit/overlays/usePopupMenu';
import { schemeColorRoles } from '../../toolkit/theme/colorRoles';
import { PopupColorSwatch } from './PopupColorSwatch';
import { SettingTile } from './SettingTile';
import { type RowProps, useChoice, useSetting } from './useSetting';

/** One value out of a menu, in which each has a colour or an icon. */
export const ChoiceRow = observer(function ChoiceRow({ row, store }: RowProps<'choice'>) {
  const { tile, choices, selected, chosen, set } = useChoice(row, store);
  const menu = usePopupMenu({
    label: tile.title!,
    entries: choices.map(({ label, value, icon, picture, color }, index) => ({
      label,
      leading: <PopupColorSwatch {...{ value, icon, picture, color }} isCurrent={index === selected} />,
    })),
    selected,
    onPick: (index) => set(choices[index]!.value),
  });
  const { value, icon, picture, color } = chosen;
  return (
    <SettingTile
      {...menu}
      {...tile}
      trailing={<PopupColorSwatch {...{ value, icon, picture, color }} isCurrent={!color} />}
    />
  );
});

const roles = schemeColorRoles.map((role) => ({ value: role, text: `Color ${role}`, color: role }));

/** A role is one of 30 choices, and the default the last of them. */
export const RoleRow = observer(function RoleRow({ row, store }: RowProps<'role'>) {
  const { say, standard } = useSetting(row, store);
  const label = say(row.whenUnset) ?? `default (${standard()?.value})`;
  const choices = [...roles, { value: null, label, text: `Color ${label}`, color: 'surface' }];
  return <ChoiceRow row={{ ...row, control: 'choice', choices } as RowProps<'choice'>['row']} store={store} />;
});
