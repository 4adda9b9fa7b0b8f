import { publishDesign } from '../api/publishDesign';
import { useApp } from '../blocks/preview/AppContext';
import { editorIcon } from '../catalogues/icons/editorIcons';
import { Button } from '../toolkit/controls/Button';

export function PublishButton() {
  const app = useApp();
  return (
    <Button icon={editorIcon('publish')} onPress={() => publishDesign(app)}>
      Publish
    </Button>
  );
}
