import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { useAppModel } from '../../../app_context/useApp';
import { BlockEditorContext } from '../../../blocks/preview/BlockEditorContext';
import { PageBlocks } from '../../../blocks/preview/PageBlocks';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { iconFromName } from '../../../catalogues/icons/iconCatalogue';
import { withNewEntry } from '../../../editor_kit/lists/newEntries';
import type { AppSettings } from '../../../model/appSettings';
import type { BottomNavItem } from '../../../model/navigationSettings';
import { FloatingButton } from '../../../toolkit/controls/FloatingButton';
import { BottomNavigationBar } from '../../../toolkit/navigation/BottomNavigationBar';
import { indexOfEdited, isEdited } from '../../../toolkit/navigation/edited';
import { outOfReach } from '../../../toolkit/navigation/StackedView';
import { AccountPagePreview } from '../../menus/preview/AccountPagePreview';
import './ShopApp.css';

const iconOf = (name: string) => iconFromName(name) ?? editorIcon('home');

/** The shop's app with what leads from page to page. Of its pages, the home page and the account page are there. */
export const ShopApp = observer(function ShopApp({ settings }: { settings: AppSettings }) {
  const { homePage } = useAppModel().design;
  const { items, type } = settings.bottomNavigationBar;
  const buttons = withNewEntry(settings.floatingButtons);
  const [selected, select] = useState<BottomNavItem>();
  const tab = selected && items.includes(selected) ? selected : items[0];
  const isAccount = tab?.link === 'account';

  // What is edited shows itself, as if its tab had been touched.
  const button = buttons[indexOfEdited(buttons)];
  const edited =
    items[indexOfEdited(items)] ?? (button && items.find(({ link }) => link === (button.parent || 'home')));
  useEffect(() => {
    if (edited) select(edited);
  }, [edited]);

  return (
    <div className="shop-app">
      {isAccount ? (
        <AccountPagePreview />
      ) : (
        <BlockEditorContext value={null}>
          <PageBlocks blocks={homePage.content} />
        </BlockEditorContext>
      )}
      <div className="shop-app-lower-end">
        <div {...outOfReach(true)} className="shop-app-buttons">
          {buttons
            .filter((each) => (each.parent === 'account') === isAccount || isEdited(each))
            .map(({ title, leading }, index) => (
              <FloatingButton key={index} label={title} icon={iconFromName(leading)} />
            ))}
        </div>
        {items.length > 1 && (
          <BottomNavigationBar
            destinations={items.map(({ label, icon, activeIcon, backgroundColor }) => ({
              label,
              icon: iconOf(icon),
              selectedIcon: iconOf(activeIcon),
              color: backgroundColor,
            }))}
            selected={items.indexOf(tab!)}
            onSelect={(index) => select(items[index])}
            isShifting={type === 'shifting'}
          />
        )}
      </div>
    </div>
  );
});
