import { PageStack } from '../../navigation/PageStack';
import { AppBarSamples, BottomAppBarSample } from '../../samples/AppBarSamples';
import { ButtonSamples } from '../../samples/ButtonSamples';
import { CardSamples } from '../../samples/CardSamples';
import { ContextMenuSample, DropdownMenuSample, MenuBarSample, PopupMenuSamples } from '../../samples/MenuSamples';
import { NavigationBarSample } from '../../samples/NavigationBarSample';
import { TabBarSamples } from '../../samples/TabBarSamples';

/** What the theme editor shows beside its settings. */
export default function Samples() {
  return (
    <div style={{ height: 2000 }}>
      <PageStack>
        <AppBarSamples />
        <BottomAppBarSample />
        <TabBarSamples />
        <NavigationBarSample />
        {(['elevated', 'filled', 'tonal', 'outlined', 'text'] as const).map((kind) => (
          <ButtonSamples key={kind} kind={kind} />
        ))}
        <CardSamples />
        <PopupMenuSamples />
        <DropdownMenuSample />
        <ContextMenuSample />
        <MenuBarSample />
      </PageStack>
    </div>
  );
}
