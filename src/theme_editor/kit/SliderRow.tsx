import { observer } from 'mobx-react-lite';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { Slider } from '../../toolkit/controls/Slider';
import { STADIUM } from '../../toolkit/theme/componentValues';
import './SliderRow.css';
import { type RowProps, useSetting } from './useSetting';

export const SliderRow = observer(function SliderRow({ row, store }: RowProps<'slider'>) {
  const { caption, min, max, step, decimals = step % 1 ? 1 : 0, isPercent, unit = isPercent ? ' %' : '' } = row;
  const { say, tile, value, canBeUnset, defaultInForce, set } = useSetting<number>(row, store);
  const lowest = canBeUnset ? min - step : min;
  const share = isPercent ? 100 : 1;
  const write = row.write ?? ((position: number) => `${position.toFixed(decimals)}${unit}`);

  function show(): [position: number, text: string] {
    if (value !== null) return [value * share, write(value * share)];
    const { value: length = min, opacity, shared } = defaultInForce() ?? {};
    const inForce = row.valueWhileDisabled ?? (isPercent ? opacity! : Number(length));
    if (!canBeUnset) return [inForce, say(row.whenUnset) ?? write(inForce)];
    const number = inForce === STADIUM ? 'stadium' : `${inForce}${isPercent ? '%' : ''}`;
    return [lowest, say(row.whenUnset) ?? (shared ? `global ${write(inForce)}` : `default ${number}`)];
  }
  const [position, text] = show();
  return (
    <ExplainedListTile
      {...tile}
      subtitle={
        <>
          {say(row.hint)}
          <Slider
            label={tile.title ?? caption}
            min={lowest}
            max={max}
            divisions={Math.round((max - lowest) / step)}
            value={position}
            valueLabel={text}
            isDisabled={tile.isDisabled}
            onChange={(chosen) => set(chosen < min ? null : chosen / share)}
          />
        </>
      }
      trailing={
        <div className="slider-row-value">
          {caption}
          <strong>{text}</strong>
        </div>
      }
    />
  );
});
