import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Button } from '../../controls/Button';
import { outOfReach } from '../../navigation/StackedView';
import { Banner } from '../../overlays/Banner';
import { SnackBar } from '../../overlays/SnackBar';
import { SampleColumn } from '../Samples';

const close = { label: 'Close' };

export const FloatingAndFixedSnackBarShowcase = () => (
  <div {...outOfReach(true)}>
    <SampleColumn>
      <div style={{ paddingInline: 16 }}>
        <SnackBar text="A floating SnackBar" action={close} />
      </div>
      <SnackBar text="A fixed SnackBar" action={close} isFixed />
    </SampleColumn>
  </div>
);

export const BannerShowcase = () => (
  <Banner
    icon={editorIcon('agriculture_outlined')}
    actions={
      <>
        <Button kind="text">OPEN</Button>
        <Button kind="text">DISMISS</Button>
      </>
    }
  >
    Hello, I am a MaterialBanner
  </Banner>
);

export const SnackBarShowcase = () => (
  <SampleColumn>
    <FloatingAndFixedSnackBarShowcase />
    <BannerShowcase />
  </SampleColumn>
);
