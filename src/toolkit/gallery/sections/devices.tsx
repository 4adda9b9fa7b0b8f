import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button } from '../../controls/Button';
import { ListTile } from '../../controls/ListTile';
import { Slider } from '../../controls/Slider';
import { DemoHostApp } from '../../device/DemoHostApp';
import { DevicePreview } from '../../device/DevicePreview';
import { SimulatorDevicePopupMenu } from '../../device/SimulatorDevicePopupMenu';
import { type Orientation, simulatedDevices } from '../../device/simulatedDevices';
import { Carousel } from '../../layouts/Carousel';
import { useMediaQuery, wideWindow } from '../../layouts/useMediaQuery';
import { MasonryGrid } from '../../lists/MasonryGrid';
import { NavigationBar } from '../../navigation/NavigationBar';
import { NavigationRail } from '../../navigation/NavigationRail';
import { Page } from '../../navigation/Page';
import { PageStack } from '../../navigation/PageStack';
import { useViews } from '../../navigation/useViews';
import { ConfirmDialog } from '../../overlays/ConfirmDialog';
import { usePopupMenu } from '../../overlays/usePopupMenu';
import { useThemeSource } from '../../theme/ThemeScope';

const schemes = Array.from({ length: 56 }, (_, index) => ({ label: `Scheme ${index + 1}` }));
const banners = ['#5c6bc0', '#26a69a', '#ffa726'].map((color, index) => ({ color, name: `Banner ${index + 1}` }));
const destinations = [
  { label: 'Home', icon: editorIcon('home') },
  { label: 'Cart', icon: editorIcon('shopping_cart') },
  { label: 'Settings', icon: editorIcon('settings') },
];

/** In a wide window, this demo app has its destinations at the side. */
function ShopApp() {
  const { open } = useViews();
  const [scheme, setScheme] = useState(30);
  const [amount, setAmount] = useState(2);
  const [selected, onSelect] = useState(0);
  const [isAgreed, setAgreed] = useState(false);
  const isWide = useMediaQuery(wideWindow);
  const navigation = { destinations, selected, onSelect };
  const schemeMenu = usePopupMenu({ label: 'Schemes', entries: schemes, selected: scheme, onPick: setScheme });
  const ask = async () => setAgreed((await open<boolean>(<ConfirmDialog title="Empty the cart?" />)) === true);
  return (
    <Page title="Shop" bottomBar={!isWide && <NavigationBar {...navigation} />}>
      <div style={{ display: 'flex', height: '100%' }}>
        {isWide && <NavigationRail {...navigation} />}
        <div style={{ flex: 1, minWidth: 0 }}>
          <Carousel label="Banners" items={banners} height={180}>
            {({ color, name }) => <div style={{ padding: 16, background: color, color: '#fff' }}>{name}</div>}
          </Carousel>
          <div style={{ padding: 16 }}>
            <Slider label="Amount" value={amount} min={0} max={10} divisions={10} onChange={setAmount} />
            <Button kind="outlined" {...schemeMenu}>
              {schemes[scheme]!.label}
            </Button>
            <Button onPress={ask}>{isAgreed ? 'The cart is empty' : 'Empty the cart'}</Button>
            <Button kind="text" onPress={() => open(orders)}>
              Orders
            </Button>
          </div>
        </div>
      </div>
    </Page>
  );
}

const orders = (
  <Page title="Orders">
    {schemes.map((_, index) => (
      <ListTile key={index} title={`Order ${index + 1}`} />
    ))}
  </Page>
);

const Devices = () => (
  <div style={{ height: 'max(600px, 100dvh - 100px)' }}>
    <PageStack>
      <Page title="Devices">
        <LiveDevice />
        <Previews />
      </Page>
    </PageStack>
  </div>
);
export default Devices;

function LiveDevice() {
  const [deviceIndex, setDeviceIndex] = useState(1);
  const [orientation, setOrientation] = useState<Orientation>('portrait');
  const turn = () => setOrientation(orientation === 'portrait' ? 'landscape' : 'portrait');
  return (
    <>
      <div className="gallery-samples">
        <SimulatorDevicePopupMenu deviceIndex={deviceIndex} onChanged={setDeviceIndex} />
        <Button kind="text" onPress={turn}>
          Turn the device
        </Button>
      </div>
      <div style={{ height: 500 }}>
        <DemoHostApp deviceIndex={deviceIndex} orientation={orientation} page={<ShopApp />} />
      </div>
    </>
  );
}

function Previews() {
  const theme = useThemeSource();
  return (
    <MasonryGrid items={simulatedDevices} columns={4} gap={16}>
      {(device) => (
        <>
          <DevicePreview device={device} theme={theme}>
            <ShopApp />
          </DevicePreview>
          <p style={{ textAlign: 'center' }}>{device.name}</p>
        </>
      )}
    </MasonryGrid>
  );
}
