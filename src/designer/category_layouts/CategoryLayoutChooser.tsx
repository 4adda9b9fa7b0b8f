import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useApp, useAppModel } from '../../app_context/useApp';
import { SampleShop } from '../../blocks/editor/chooser/SampleShop';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { useSaveBar } from '../../editor_kit/documents/SaveBarContext';
import { usePhonesOrList } from '../../editor_kit/usePhonesOrList';
import type { PageLayouts } from '../../model/shopSettings';
import { isTopLevelCategory } from '../../model/storeData';
import { IconButton } from '../../toolkit/controls/IconButton';
import { RadioGroup } from '../../toolkit/controls/RadioGroup';
import { RadioTile } from '../../toolkit/controls/RadioTile';
import { DemoHostApp } from '../../toolkit/device/DemoHostApp';
import { useMediaQuery } from '../../toolkit/layouts/useMediaQuery';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import './CategoryLayoutChooser.css';
import { type CategoryLayout, categoryLayouts } from './categoryLayouts';

/** Offers the layouts of the category page, each on a phone that reacts to taps, or all as a list. */
export const CategoryLayoutChooser = observer(function CategoryLayoutChooser({ layouts }: { layouts: PageLayouts }) {
  const { simulatorDeviceIndex } = useApp().themeStore;
  const { isOnPhones, actions } = usePhonesOrList();
  const choose = (name: string) =>
    runInAction(() => {
      layouts.category = name;
    });
  return (
    <Page title="Category" isNarrow={!isOnPhones} actions={actions} bottomBar={useSaveBar()}>
      <RadioGroup label="Category" value={layouts.category} onChange={choose}>
        {isOnPhones ? (
          <LayoutsOnPhones deviceIndex={simulatorDeviceIndex} />
        ) : (
          <LayoutRows deviceIndex={simulatorDeviceIndex} />
        )}
      </RadioGroup>
    </Page>
  );
});

/** Shops without top-level categories see the layouts with sample ones, since empty layouts would all look alike. */
const LayoutPage = observer(function LayoutPage({ layout }: { layout: CategoryLayout }) {
  const { categories } = useAppModel().shopData;
  return categories.some(isTopLevelCategory) ? (
    <layout.Page />
  ) : (
    <SampleShop>
      <layout.Page />
    </SampleShop>
  );
});

interface LayoutsProps {
  deviceIndex: number;
}

const LayoutsOnPhones = ({ deviceIndex }: LayoutsProps) => (
  <div className="category-layout-phones">
    {categoryLayouts.map((layout) => (
      <div key={layout.name}>
        <DemoHostApp deviceIndex={deviceIndex} page={<LayoutPage layout={layout} />} />
        <RadioTile value={layout.name} title={layout.label} />
      </div>
    ))}
  </div>
);

function LayoutRows({ deviceIndex }: LayoutsProps) {
  const { open } = useViews();
  return categoryLayouts.map((layout) => (
    <RadioTile
      key={layout.name}
      value={layout.name}
      title={layout.label}
      trailing={
        <IconButton
          label={`Preview ${layout.label}`}
          icon={editorIcon('visibility')}
          onPress={() => void open(<LargeLayout layout={layout} deviceIndex={deviceIndex} />)}
        />
      }
    />
  ));
}

/** On a phone the layout fills the whole screen. A wider window shows it on a large simulated phone. */
const LargeLayout = ({ layout, deviceIndex }: LayoutsProps & { layout: CategoryLayout }) =>
  useMediaQuery('(width >= 480px)') ? (
    <Page title={layout.label}>
      <div className="large-category-layout">
        <DemoHostApp deviceIndex={deviceIndex} page={<LayoutPage layout={layout} />} />
      </div>
    </Page>
  ) : (
    <LayoutPage layout={layout} />
  );
