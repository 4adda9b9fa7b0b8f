import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button } from '../../controls/Button';
import { Slider } from '../../controls/Slider';
import { DeviceFrame } from '../../device/DeviceFrame';
import { simulatedDevices } from '../../device/simulatedDevices';
import { Carousel } from '../../layouts/Carousel';
import { MasonryGrid } from '../../lists/MasonryGrid';
import { NavigationBar } from '../../navigation/NavigationBar';
import { Page } from '../../navigation/Page';
import { useViews } from '../../navigation/useViews';
import { ConfirmDialog } from '../../overlays/ConfirmDialog';
import { usePopupMenu } from '../../overlays/usePopupMenu';

const schemes = Array.from({ length: 56 }, (_, index) => ({ label: `Scheme ${index + 1}` }));
const banners = ['#5c6bc0', '#26a69a', '#ffa726'].map((color, index) => ({ color, name: `Banner ${index + 1}` }));
const destinations = [
  { label: 'Home', icon: editorIcon('home') },
  { label: 'Cart', icon: editorIcon('shopping_cart') },
  { label: 'Settings', icon: editorIcon('settings') },
];

function ShopApp() {
  const { open } = useViews();
  const [scheme, setScheme] = useState(30);
  const [amount, setAmount] = useState(2);
  const [tab, setTab] = useState(0);
  const [isAgreed, setAgreed] = useState(false);
  const schemeMenu = usePopupMenu({ label: 'Schemes', entries: schemes, selected: scheme, onPick: setScheme });
  const ask = async () => setAgreed((await open<boolean>(<ConfirmDialog title="Empty the cart?" />)) === true);
  return (
    <Page title="Shop" bottomBar={<NavigationBar destinations={destinations} selected={tab} onSelect={setTab} />}>
      <Carousel label="Banners" items={banners} height={180}>
        {({ color, name }) => <div style={{ padding: 16, background: color, color: '#fff' }}>{name}</div>}
      </Carousel>
      <div style={{ padding: 16 }}>
        <Slider label="Amount" value={amount} min={0} max={10} divisions={10} onChange={setAmount} />
        <Button kind="outlined" {...schemeMenu}>
          {schemes[scheme]!.label}
        </Button>
        <Button onPress={ask}>{isAgreed ? 'The cart is empty' : 'Empty the cart'}</Button>
      </div>
    </Page>
  );
}

export default function Devices() {
  return (
    <>
      <div style={{ height: 500 }}>
        <DeviceFrame device={simulatedDevices[1]!}>
          <ShopApp />
        </DeviceFrame>
      </div>
      <MasonryGrid items={simulatedDevices} columns={4} gap={16}>
        {(device) => (
          <>
            <DeviceFrame device={device} isInert>
              <ShopApp />
            </DeviceFrame>
            <p style={{ textAlign: 'center' }}>{device.name}</p>
          </>
        )}
      </MasonryGrid>
    </>
  );
}
