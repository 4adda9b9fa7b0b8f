import { PageStack } from '../../navigation/PageStack';
import { DropdownMenuShowcase } from '../../samples/menus/DropdownMenuShowcase';
import { MenuAnchorShowcase } from '../../samples/menus/MenuAnchorShowcase';
import { MenuBarShowcase } from '../../samples/menus/MenuBarShowcase';
import { PopupMenuButtonShowcase } from '../../samples/menus/PopupMenuButtonShowcase';

export default function Menus() {
  return (
    <div style={{ height: 700 }}>
      <PageStack>
        <PopupMenuButtonShowcase showHeading />
        <DropdownMenuShowcase showHeading />
        <MenuAnchorShowcase showHeading />
        <MenuBarShowcase showHeading />
      </PageStack>
    </div>
  );
}
