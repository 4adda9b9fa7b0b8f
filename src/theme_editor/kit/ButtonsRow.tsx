import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { IconView } from '../../toolkit/controls/IconView';
import { ToggleButton, ToggleButtons } from '../../toolkit/controls/ToggleButtons';
import { type RowProps, useChoice } from './useSetting';

/** A row of buttons, one for each value. A tap on the row beside them chooses the next value. */
export const ButtonsRow = observer(function ButtonsRow({ row, store }: RowProps<'buttons'>) {
  const { theme, tile, choices, selected, set } = useChoice(row, store);
  const next = () => (row.next ? row.next(theme) : choices[(selected + 1) % choices.length]!.value);
  return (
    <ExplainedListTile
      {...tile}
      onPress={() => set(next())}
      trailing={
        <ToggleButtons label={tile.title!}>
          {choices.map(({ value, label, icon, picture = icon && <IconView icon={editorIcon(icon)} /> }, index) => (
            <ToggleButton
              key={index}
              tooltip={picture === undefined ? undefined : label}
              isSelected={index === selected}
              isDisabled={tile.isDisabled}
              onChange={() => set(value)}
            >
              {picture === undefined ? <span className="choice-button-text">{label}</span> : picture}
            </ToggleButton>
          ))}
        </ToggleButtons>
      }
    />
  );
});
