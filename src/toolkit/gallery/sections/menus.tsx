import { PageStack } from '../../navigation/PageStack';
import { ContextMenuSample, DropdownMenuSample, MenuBarSample, PopupMenuSamples } from '../../samples/MenuSamples';

export default function Menus() {
  return (
    <div style={{ height: 500 }}>
      <PageStack>
        <PopupMenuSamples />
        <DropdownMenuSample />
        <ContextMenuSample />
        <MenuBarSample />
      </PageStack>
    </div>
  );
}
