import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { isDeviceOnly } from '../../theme_store/editedTheme';
import { settingKey, type ThemeInput } from '../../theming/ThemeInput';
import { Button } from '../../toolkit/controls/Button';
import { Divider } from '../../toolkit/controls/Divider';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { ExplainedSwitchTile } from '../../toolkit/controls/ExplainedSwitchTile';
import { AsInApp } from '../../toolkit/theme/AsInApp';
import { AsInEditor } from '../../toolkit/theme/AsInEditor';
import { ButtonsRow } from './ButtonsRow';
import { ChoiceRow, RoleRow } from './ChoiceRow';
import { OnlySeenHere } from './FinePrint';
import { RenderWhenVisible } from './RenderWhenVisible';
import { SliderRow } from './SliderRow';
import { always, type ThemePanel, type ThemeRow, type ThemeViewProps } from './ThemePanel';
import './ThemeRows.css';
import { useBulkChange } from './useBulkChange';
import { type RowProps, useRow, useSetting, useSettingsInForce } from './useSetting';

const SwitchRow = observer(function SwitchRow({ row, store }: RowProps<'switch'>) {
  const { say, tile, value, set } = useSetting<unknown>(row, store);
  const { on = true, off = false } = row as { on?: unknown; off?: unknown };
  return (
    <ExplainedSwitchTile
      {...tile}
      subtitle={say(row.hint)}
      canExplain={!(tile.isDisabled && row.hidesExplanationWhileDisabled)}
      isSelected={tile.isDisabled ? Boolean(row.isOnWhileDisabled) : value === on}
      onChange={(isOn) => set(isOn ? on : off)}
    />
  );
});

const ActionRow = observer(function ActionRow({ row, store }: RowProps<'action'>) {
  const { theme, tile } = useRow(row, store);
  const changeInBulk = useBulkChange(store);
  const press = () => changeInBulk(row, () => row.change(store, theme));
  const button = (
    <Button isDisabled={tile.isDisabled} onPress={press}>
      {row.button}
    </Button>
  );
  return <ExplainedListTile {...tile} onPress={press} trailing={button} />;
});

const GroupRow = observer(function GroupRow({ row, store }: RowProps<'group'>) {
  const { tile } = useRow(row, store);
  return (
    <section aria-label={tile.title}>
      <ExplainedListTile {...tile} />
      <div className="theme-row-group">
        <ThemeRows panel={row.rows} store={store} />
      </div>
    </section>
  );
});

const NoteRow = observer(function NoteRow({ row, store }: RowProps<'note' | 'section'>) {
  const { say, tile } = useRow({ ...row, enabled: always }, store);
  const text = row.control === 'note' && row.text;
  return <ExplainedListTile {...tile} subtitle={typeof text === 'function' ? say(text) : text} />;
});

const rows: { [Control in ThemeRow['control']]: ComponentType<RowProps<Control>> } = {
  role: RoleRow,
  slider: SliderRow,
  choice: ChoiceRow,
  buttons: ButtonsRow,
  switch: SwitchRow,
  action: ActionRow,
  group: GroupRow,
  section: (section) => (
    <>
      <Divider />
      {section.row.label && <NoteRow {...section} />}
    </>
  ),
  note: NoteRow,
  sample: ({ row: { sample, isWide, hasGround } }) => (
    <div className="theme-row-sample" data-wide={isWide} data-ground={hasGround}>
      <AsInApp>{sample}</AsInApp>
    </div>
  ),
  sampleWithRows: ({ row: { sample, rows }, store }) => (
    <AsInApp>
      {sample(
        <AsInEditor>
          <ThemeRows panel={rows} store={store} />
        </AsInEditor>,
      )}
    </AsInApp>
  ),
  view: ({ row: { view: View }, store }) => <View store={store} />,
};

const isUnsaved = (row: ThemeRow | undefined, theme: ThemeInput): boolean =>
  row !== undefined &&
  'setting' in row &&
  isDeviceOnly(settingKey(row.setting, theme.brightness)) &&
  (row.when?.(theme) ?? true);

/**
 * Counts the consecutive rows with unsaved settings that end at this row. It is 0 if the next row has one, too: such
 * rows share one note below the last of them.
 */
function unsavedEndingAt(index: number, panel: ThemePanel, theme: ThemeInput): number {
  if (isUnsaved(panel[index + 1], theme)) return 0;
  let before = index;
  while (isUnsaved(panel[before], theme)) before--;
  return index - before;
}

const Row = observer(function Row({ index, panel, store }: ThemeRowsProps & { index: number }) {
  const theme = useSettingsInForce(store);
  const row = panel[index]!;
  if (row.when && !row.when(theme)) return null;
  const Control = rows[row.control] as ComponentType<RowProps<unknown>>;
  const unsaved = unsavedEndingAt(index, panel, theme);
  return (
    <RenderWhenVisible subject={row} className="theme-row">
      <Control row={row} store={store} />
      {unsaved > 0 && <OnlySeenHere settings={unsaved} />}
    </RenderWhenVisible>
  );
});

export interface ThemeRowsProps extends ThemeViewProps {
  panel: ThemePanel;
}

/**
 * Draws the rows of a panel. Each row re-renders only when a setting that it shows changes. Rows edit the light or dark
 * values according to the theme around them, so that has to be the edited one.
 */
export const ThemeRows = ({ panel, store }: ThemeRowsProps) =>
  panel.map((_, index) => <Row key={index} index={index} panel={panel} store={store} />);
