import { observer } from 'mobx-react-lite';
import { usePopupMenu } from '../../toolkit/overlays/usePopupMenu';
import { schemeColorRoles } from '../../toolkit/theme/colorRoles';
import { SettingTile } from './SettingTile';
import { Swatch } from './Swatch';
import { type RowProps, textOf, useChoice, useSetting } from './useSetting';

/** One value out of a menu, in which each has a colour or an icon. */
export const ChoiceRow = observer(function ChoiceRow({ row, store }: RowProps<'choice'>) {
  const { theme, tile, choices, selected, chosen, subtitle, set } = useChoice(row, store);
  const menu = usePopupMenu({
    label: tile.title!,
    entries: choices.map((choice, index) => ({
      label: textOf(choice.label, theme)!,
      leading: <Swatch choice={choice} theme={theme} isCurrent={index === selected} />,
    })),
    selected,
    onPick: (index) => set(choices[index]!.value),
  });
  return (
    <SettingTile
      {...menu}
      {...tile}
      explanation={tile.explanation ?? chosen.explanation}
      subtitle={subtitle}
      trailing={<Swatch choice={chosen} theme={theme} isCurrent={!chosen.color} />}
    />
  );
});

const roles = schemeColorRoles.map((role) => ({ value: role, label: role, text: `Color ${role}`, color: role }));

/** A role is one of 30 choices, and the default the last of them. */
export const RoleRow = observer(function RoleRow({ row, store }: RowProps<'role'>) {
  const { theme, standard } = useSetting(row, store);
  const label = textOf(row.standard, theme) ?? `default (${standard()?.value})`;
  const choices = [...roles, { value: null, label, text: `Color ${label}`, color: 'surface' }];
  return <ChoiceRow row={{ ...row, control: 'choice', choices } as RowProps<'choice'>['row']} store={store} />;
});
