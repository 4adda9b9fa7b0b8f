import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';
import { Button } from '../../toolkit/controls/Button';
import { useAddSite } from './useAddSite';

export function NoSite() {
  const addSite = useAddSite();
  return (
    <Notice
      icon={editorIcon('storefront')}
      title="Connect your shop"
      action={<Button onPress={addSite}>Add site</Button>}
    >
      Then you design its mobile app here, and see it as your customers will.
    </Notice>
  );
}
