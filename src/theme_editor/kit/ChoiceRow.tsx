import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { IconView } from '../../toolkit/controls/IconView';
import { usePopupMenu } from '../../toolkit/overlays/usePopupMenu';
import { schemeColorRoles } from '../../toolkit/theme/colorRoles';
import { PopupColorSwatch } from './PopupColorSwatch';
import { type RowProps, useChoice, useSetting } from './useSetting';

/** A row that opens a menu of values. Each value has a colour or an icon. */
export const ChoiceRow = observer(function ChoiceRow({ row, store }: RowProps<'choice'>) {
  const { tile, choices, selected, chosen, set } = useChoice(row, store);
  const show = ({ value, icon, picture, color, shade }: typeof chosen, isCurrent: boolean, size?: number) =>
    row.isPlain && icon ? (
      <IconView icon={editorIcon(icon)} size={size} color="var(--text-button-foreground)" />
    ) : (
      <PopupColorSwatch {...{ value, icon, picture, color, shade, isCurrent }} />
    );
  const menu = usePopupMenu({
    label: tile.title!,
    entries: choices.map((choice, index) => ({ label: choice.label, leading: show(choice, index === selected) })),
    selected,
    onPick: (index) => set(choices[index]!.value),
  });
  return <ExplainedListTile {...menu} {...tile} trailing={show({ ...chosen, shade: 0 }, !chosen.color, 40)} />;
});

/** A row that opens a menu of all colour roles. Its last entry is the default. */
export const RoleRow = observer(function RoleRow({ row, store }: RowProps<'role'>) {
  const { say, defaultInForce } = useSetting(row, store);
  const named = `Color ${say(row.prefix) ?? ''}`;
  const label = say(row.whenUnset) ?? `default (${defaultInForce()?.value})`;
  const choices = [
    ...schemeColorRoles.map((role) => ({ value: role, text: named + role, color: role })),
    { value: null, label, text: named + label, color: 'surface' },
  ];
  return <ChoiceRow row={{ ...row, control: 'choice', choices } as RowProps<'choice'>['row']} store={store} />;
});
