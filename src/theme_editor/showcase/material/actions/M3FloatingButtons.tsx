import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { FloatingButton } from '../../../../toolkit/controls/FloatingButton';
import { Tooltip } from '../../../../toolkit/controls/Tooltip';
import { Samples } from '../../../../toolkit/samples/Samples';

const icon = editorIcon('add');

export const M3FloatingButtons = () => (
  <Samples gap="8px">
    <FloatingButton label="Small" size="small" icon={icon} />
    <Tooltip text="Extended">
      <FloatingButton label="Create" size="extended" icon={icon} />
    </Tooltip>
    <FloatingButton label="Standard" icon={icon} />
    <FloatingButton label="Large" size="large" icon={icon} />
  </Samples>
);
