import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { type ComponentType, Fragment } from 'react';
import { editorIcon } from '../catalogues/icons/editorIcons';
import { Notice } from '../toolkit/content/Notice';
import { Button } from '../toolkit/controls/Button';
import { itemKeys } from '../toolkit/lists/itemKeys';
import type { Theme } from '../toolkit/theme/Theme';
import { useThemes } from '../toolkit/theme/ThemeScope';
import { BoolFieldSwitch } from './BoolFieldSwitch';
import { ColorField } from './ColorField';
import { DateTimeField } from './DateTimeField';
import { IconField } from './IconField';
import { LabelledTextField } from './LabelledTextField';
import { LongTextField } from './LongTextField';
import { OptionDropdownField, OptionRadios } from './OptionDropdownField';
import type { FieldControl, Panel } from './Panel';
import type { RowAction } from './RowButton';
import './PanelRows.css';
import { PictureField } from './PictureField';
import { SliderNumberField } from './SliderNumberField';
import { SubpageTile } from './SubpageTile';
import { TextListField } from './TextListField';
import { actionIn, type UntypedRow, type Values } from './untypedRow';
import { type RecordMaker, useLazyRecord } from './useLazyRecord';
import { ValidatedNumberField } from './ValidatedNumberField';

const controls: Record<FieldControl, unknown> = {
  text: LabelledTextField,
  longText: LongTextField,
  texts: TextListField,
  picture: PictureField,
  icon: IconField,
  number: ValidatedNumberField,
  slider: SliderNumberField,
  switch: BoolFieldSwitch,
  color: ColorField,
  date: DateTimeField,
  choice: OptionDropdownField,
  radios: OptionRadios,
};

type Control = ComponentType<{ value: unknown; onChange: (value: unknown) => void; action?: RowAction }>;

export interface PanelRowsProps<Edited> {
  panel: Panel<Edited>;
  record: Edited;
}

/** Each row observes its own field and writes every change at once. */
export function PanelRows<Edited extends object>({ panel, record }: PanelRowsProps<Edited>) {
  // The key changes with the record, to drop text that was half typed for the previous one.
  return (
    <Fragment key={itemKeys([record])[0]}>
      {panel.map((row, index) => (
        <Row key={index} row={row as unknown as UntypedRow} record={record as Values} />
      ))}
    </Fragment>
  );
}

interface RowProps {
  row: UntypedRow;
  record: Values;
}

const Row = observer(function Row({ row, record }: RowProps) {
  if (row.when && !row.when(record)) return null;
  if (row.control === 'custom') return row.draw?.(record);
  if (row.control === 'group') return <Group row={row} record={record} />;
  if (row.control === 'page' || row.control === 'list') return <SubpageTile row={row} record={record} />;
  const { control, field = '', when, afterChange, inTheme, unset, on, off, ...settings } = row;
  const Control = controls[control] as Control;
  const change = (value: unknown) =>
    runInAction(() => {
      record[field] = on === undefined ? value : value ? on : off;
      afterChange?.(record);
    });
  const value = on === undefined ? record[field] : record[field] === on;
  return (
    <Control
      {...settings}
      {...(inTheme && { inTheme: (theme: Theme) => inTheme(theme, record) })}
      value={value}
      onChange={change}
      action={actionIn(record, row)}
    />
  );
});

const Group = observer(function Group({ row, record }: RowProps) {
  const { label, note, field = '', type, add, inForce, rows = [] } = row;
  // While the record is missing, its rows would show values that don't exist.
  if (add && !inForce && record[field] === null) return <AddNotice row={row} record={record} />;
  return (
    <section aria-label={label}>
      {label && <h2 className="panel-heading">{label}</h2>}
      {note && <p className="panel-note">{note}</p>}
      {type ? (
        <HeldRows row={row} type={type} record={record} />
      ) : (
        <PanelRows panel={rows} record={field ? (record[field] as Values) : record} />
      )}
    </section>
  );
});

const AddNotice = ({ row, record }: RowProps) => (
  <Notice
    icon={editorIcon('add')}
    title="Nothing here yet"
    action={
      <Button kind="tonal" onPress={() => actionIn(record, row)?.do()}>
        {row.add}
      </Button>
    }
  />
);

const HeldRows = observer(function HeldRows({ row, type, record }: RowProps & { type: RecordMaker<Values> }) {
  const { field = '', rows = [], inForce } = row;
  const themes = useThemes();
  const held = useLazyRecord(record as Record<string, Values>, field, type, () => inForce?.(themes.theme('light')));
  return <PanelRows panel={rows} record={held} />;
});
