import { runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import type { PageLayouts } from '../../model/shopSettings';
import { IconButton } from '../../toolkit/controls/IconButton';
import { RadioGroup } from '../../toolkit/controls/RadioGroup';
import { RadioTile } from '../../toolkit/controls/RadioTile';
import { DemoHostApp } from '../../toolkit/device/DemoHostApp';
import { SimulatorDevicePopupMenu } from '../../toolkit/device/SimulatorDevicePopupMenu';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import './CategoryLayoutChooser.css';
import { categoryLayouts } from './categoryLayouts';

/** Which look the category page of the shop's app has: each on a phone that can be used, or all as a list. */
export const CategoryLayoutChooser = observer(function CategoryLayoutChooser({ layouts }: { layouts: PageLayouts }) {
  const { themeStore } = useApp();
  const { simulatorDeviceIndex } = themeStore;
  const [isOnPhones, setOnPhones] = useState(true);
  const choose = (name: string) =>
    runInAction(() => {
      layouts.category = name;
    });
  return (
    <Page
      title="Category"
      isNarrow={!isOnPhones}
      actions={
        <>
          {isOnPhones && (
            <SimulatorDevicePopupMenu
              deviceIndex={simulatorDeviceIndex}
              onChanged={(index) => themeStore.set('simulatorDeviceIndex', index)}
            />
          )}
          <IconButton
            label={isOnPhones ? 'Show as a list' : 'Show on phones'}
            icon={editorIcon(isOnPhones ? 'fluent.list_16_regular' : 'fluent.grid_16_regular')}
            onPress={() => setOnPhones(!isOnPhones)}
          />
        </>
      }
    >
      <RadioGroup label="Category" value={layouts.category} onChange={choose}>
        {isOnPhones ? <LayoutsOnPhones deviceIndex={simulatorDeviceIndex} /> : <LayoutRows />}
      </RadioGroup>
    </Page>
  );
});

const LayoutsOnPhones = ({ deviceIndex }: { deviceIndex: number }) => (
  <div className="category-layout-phones">
    {categoryLayouts.map(({ name, label, Page }) => (
      <div key={name}>
        <DemoHostApp deviceIndex={deviceIndex} page={<Page />} />
        <RadioTile value={name} title={label} />
      </div>
    ))}
  </div>
);

function LayoutRows() {
  const { open } = useViews();
  return categoryLayouts.map(({ name, label, Page }) => (
    <RadioTile
      key={name}
      value={name}
      title={label}
      trailing={
        <IconButton label={`Preview ${label}`} icon={editorIcon('visibility')} onPress={() => void open(<Page />)} />
      }
    />
  ));
}
