import { useApp } from '../../app_context/useApp';
import { Button } from '../../toolkit/controls/Button';
import { loadForPress } from '../../toolkit/navigation/loadForPress';
import { useViews } from '../../toolkit/navigation/useViews';
import { blocksMenu } from './editors';

export function TemplatesButton() {
  const { open } = useViews();
  const { services } = useApp();
  const openTemplates = async () => {
    const menu = await loadForPress(blocksMenu());
    if (menu) void open(<menu.FirstHomePageTemplates />);
  };
  if (!services.templates) return null;
  return (
    <Button kind="text" onPress={openTemplates}>
      Start with a template
    </Button>
  );
}
