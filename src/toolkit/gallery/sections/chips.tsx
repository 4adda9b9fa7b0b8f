import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Avatar } from '../../controls/Avatar';
import { Badge } from '../../controls/Badge';
import { IconView } from '../../controls/IconView';
import { StarBar } from '../../controls/StarBar';
import { ChipShowcase } from '../../samples/buttons/ChipShowcase';

export default function Chips() {
  return (
    <>
      <ChipShowcase />
      <div className="gallery-samples">
        <Badge text={3}>
          <IconView icon={editorIcon('mail')} />
        </Badge>
        <Badge text="999+">
          <IconView icon={editorIcon('mail')} />
        </Badge>
        <Badge>
          <IconView icon={editorIcon('mail')} />
        </Badge>
        <Avatar>CA</Avatar>
        <StarBar rating={3.4} />
        <StarBar rating={4.5} size={12} />
      </div>
    </>
  );
}
