import { SessionWebViewPage } from '../../app_context/shopPages/SessionWebViewPage';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import './OtherWays.css';
import type { PickerKind } from './PickerKind';
import { typeAddress } from './typeAddress';

interface OtherWaysProps<Item> {
  kind: PickerKind<Item>;
  /** What was chosen before. */
  current?: string;
  /** There may be more to pick from now. */
  onUploaded: () => void;
  onTyped: (item: Item) => void;
}

/** For what isn't in the list yet, or never will be. */
export function OtherWays<Item>({ kind, current, onUploaded, onTyped }: OtherWaysProps<Item>) {
  const views = useViews();
  const { uploadPage, fromAddress } = kind;
  if (!fromAddress) return null;
  const upload = async (address: string) => {
    await views.open(<SessionWebViewPage address={address} />);
    onUploaded();
  };
  const type = async () => {
    const address = await typeAddress(views, current);
    if (address) onTyped(fromAddress(address));
  };
  return (
    <div className="other-ways">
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
