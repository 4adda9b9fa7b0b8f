import { observable, runInAction } from 'mobx';
import { SessionWebViewPage } from '../../app_context/shopPages/SessionWebViewPage';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { useToasts } from '../../toolkit/overlays/useToasts';
import './UploadOrTypeAddress.css';
import type { PickerKind } from './PickerKind';
import { typeAddress } from './typeAddress';

interface UploadOrTypeAddressProps<Item> {
  kind: PickerKind<Item>;
  /** The address of the file that was chosen before. */
  current?: string;
  /** Called after an upload, when the list may have new files. */
  onUploaded: () => void;
  onTyped: (item: Item) => void;
}

/** For files that aren't in the list: uploads one, or asks for its address. */
export function UploadOrTypeAddress<Item>({ kind, current, onUploaded, onTyped }: UploadOrTypeAddressProps<Item>) {
  const views = useViews();
  const toasts = useToasts();
  const { uploadPage, fromAddress } = kind;
  if (!fromAddress) return null;
  const upload = async (address: string) => {
    const isBack = observable.box(false);
    const text = 'After the upload, press “X” to choose the new file';
    toasts.show({ text, duration: 10_000, isOver: () => isBack.get() });
    await views.open(<SessionWebViewPage address={address} />);
    runInAction(() => isBack.set(true));
    onUploaded();
  };
  const type = async () => {
    const address = await typeAddress(views, current);
    if (address) onTyped(fromAddress(address));
  };
  return (
    <div className="upload-or-type-address">
      {uploadPage && (
        <Button kind="tonal" icon={editorIcon('upload')} onPress={() => upload(uploadPage())}>
          Upload
        </Button>
      )}
      <Button kind="text" icon={editorIcon('link')} onPress={type}>
        Type an address
      </Button>
    </div>
  );
}
