import { editorIcon } from '../../catalogues/icons/editorIcons';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { ClampedText } from '../../toolkit/content/ClampedText';
import { isVideoAddress, MediaPicture } from '../../toolkit/content/MediaPicture';
import { Thumbnail } from '../../toolkit/content/Thumbnail';
import { CheckBox } from '../../toolkit/controls/CheckBox';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { Radio } from '../../toolkit/controls/Radio';
import type { EntryKind } from './PickerKind';
import './PickerItem.css';

export interface PickerItemProps<Item> {
  kind: EntryKind<Item>;
  item: Item;
  isChosen: boolean;
  /** For lists in which several entries can be chosen. Otherwise, the surrounding `RadioGroup` reports the choice. */
  onToggle?: () => void;
  /** The entry's position among the chosen ones, starting at 1. */
  place?: number;
}

/** A tap anywhere on the item chooses it. */
export function PickerItem<Item>({ kind, item, isChosen, onToggle, place }: PickerItemProps<Item>) {
  const title = htmlToPlainText(kind.titleOf(item)) || 'Untitled';
  const detail = htmlToPlainText(kind.detailOf?.(item) ?? '').trim();
  const picture = {
    address: kind.pictureOf?.(item) ?? '',
    placeholder: <IconView icon={kind.icon && editorIcon(kind.icon)} />,
  };
  const control = (
    <span className="tile-control">
      {onToggle ? (
        <CheckBox label={title} isSelected={isChosen} onChange={onToggle} />
      ) : (
        <Radio label={title} value={kind.idOf(item)} />
      )}
    </span>
  );
  if (kind.isGrid) {
    return (
      <div className="picker-square" data-chosen={isChosen || undefined}>
        {picture.address ? <MediaPicture {...picture} /> : <ClampedText lines={3}>{title}</ClampedText>}
        {isVideoAddress(picture.address) && (
          <div className="picker-caption">
            <ClampedText lines={2}>{title}</ClampedText>
          </div>
        )}
        {control}
        <span className="picker-mark">
          {place ?? <IconView icon={isChosen ? editorIcon('check') : null} size={16} />}
        </span>
      </div>
    );
  }
  return (
    <ListTile
      leading={kind.pictureOf && <Thumbnail {...picture} />}
      title={<ClampedText lines={2}>{title}</ClampedText>}
      subtitle={detail && <ClampedText lines={1}>{detail}</ClampedText>}
      trailing={control}
      isSelected={isChosen}
    />
  );
}
