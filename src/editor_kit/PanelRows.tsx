import { observer } from 'mobx-react-lite';
import { type ComponentType, Fragment } from 'react';
import { itemKeys } from '../toolkit/lists/itemKeys';
import { BoolFieldSwitch } from './BoolFieldSwitch';
import { ColorField } from './ColorField';
import { DateTimeField } from './DateTimeField';
import { LabelledTextField } from './LabelledTextField';
import { OptionDropdownField, OptionRadios } from './OptionDropdownField';
import { PageTile } from './PageTile';
import type { Panel, PanelRow } from './Panel';
import './PanelRows.css';
import { SliderNumberField } from './SliderNumberField';
import { ValidatedNumberField } from './ValidatedNumberField';

const controls = {
  text: LabelledTextField,
  number: ValidatedNumberField,
  slider: SliderNumberField,
  switch: BoolFieldSwitch,
  color: ColorField,
  date: DateTimeField,
  choice: OptionDropdownField,
  radios: OptionRadios,
};

/** What a panel's type has checked for its own record, as the renderer sees it for every record. */
type Values = Record<string, unknown>;
type Control = ComponentType<{ value: unknown; onChange: (value: unknown) => void }>;

export interface PanelRowsProps<Edited> {
  panel: Panel<Edited>;
  record: Edited;
}

/** Draws a panel. Each row follows its own field and writes each change at once. */
export function PanelRows<Edited extends object>({ panel, record }: PanelRowsProps<Edited>) {
  // What is half typed belongs to its record, so another record gets rows of its own.
  return (
    <Fragment key={itemKeys([record])[0]}>
      {panel.map((row, index) => (
        <Row key={index} row={row as unknown as PanelRow<Values>} record={record as Values} />
      ))}
    </Fragment>
  );
}

const Row = observer(function Row({ row, record }: { row: PanelRow<Values>; record: Values }) {
  if (row.when && !row.when(record)) return null;
  if (row.control === 'custom') return row.draw(record);
  if (row.control === 'page') return <PageTile row={row} record={record} />;
  if (row.control === 'group') {
    const part = row.field as string | undefined;
    return (
      <section aria-label={row.label}>
        {row.label && <h3 className="panel-heading">{row.label}</h3>}
        <PanelRows panel={row.rows} record={part === undefined ? record : (record[part] as Values)} />
      </section>
    );
  }
  const { control, field, when, ...settings } = row;
  const Control = controls[control] as unknown as Control;
  return (
    <Control
      {...settings}
      value={record[field]}
      onChange={(value) => {
        record[field] = value;
      }}
    />
  );
});
