import { useApp } from '../../app_context/useApp';
import type { AppPage } from '../../model/pages';
import { Button } from '../../toolkit/controls/Button';
import { useViews } from '../../toolkit/navigation/useViews';
import { pageTemplates } from '../templates/blockTemplates';
import { TemplatesPage } from '../templates/TemplatesPage';

/** Offers ready-made pages for an empty page, if there are any. */
export function TemplatesButton({ page }: { page: AppPage }) {
  const { open } = useViews();
  if (!useApp().services.templates) return null;
  return (
    <Button kind="text" onPress={() => open(<TemplatesPage kind={pageTemplates(page)} />)}>
      Start with a template
    </Button>
  );
}
