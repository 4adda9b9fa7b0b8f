import { useApp } from '../../app_context/useApp';
import type { AppPage } from '../../model/pages';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { firstOfPage } from '../templates/blockTemplates';
import { TemplatesPage } from '../templates/TemplatesPage';

/** Leads from an empty page to ready-made ones, where the shop has any. */
export function TemplatesButton({ page }: { page: AppPage }) {
  const { open } = useViews();
  if (!useApp().services.templates) return null;
  return (
    <Button kind="text" onPress={() => open(<TemplatesPage kind={firstOfPage(page)} />)}>
      Start with a template
    </Button>
  );
}
