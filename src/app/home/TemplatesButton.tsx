import { useApp } from '../../app_context/useApp';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';

export function TemplatesButton() {
  const { open } = useViews();
  const { services } = useApp();
  const openTemplates = () =>
    open(import('../../designer/templates/BlocksMenuPage').then((it) => <it.FirstHomePageTemplates />));
  if (!services.templates) return null;
  return (
    <Button kind="text" onPress={openTemplates}>
      Start with a template
    </Button>
  );
}
