import { Button } from 'react-aria-components';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { htmlToPlainText } from '../../platform/htmlToPlainText';
import { ClampedText } from '../../toolkit/content/ClampedText';
import { IconView } from '../../toolkit/controls/IconView';
import './PickerItem.css';

interface PickerFolderProps {
  name: string;
  onPress: () => void;
}

export const PickerFolder = ({ name, onPress }: PickerFolderProps) => (
  <Button className="ink picker-square picker-folder" onPress={onPress}>
    <IconView icon={editorIcon('folder')} size={40} />
    <ClampedText lines={2}>{htmlToPlainText(name)}</ClampedText>
  </Button>
);
