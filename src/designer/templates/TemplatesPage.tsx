import { useState } from 'react';
import { useApp } from '../../app_context/useApp';
import { usePhonesOrList } from '../../editor_kit/usePhonesOrList';
import { Page } from '../../toolkit/navigation/Page';
import { useWholeWindow } from '../../toolkit/navigation/useViews';
import type { Template, TemplateKind } from './TemplateKind';
import { TemplateList } from './TemplateList';

export function TemplatesPage<Of extends Template>({ kind }: { kind: TemplateKind<Of> }) {
  const app = useApp();
  const [list] = useState(() => kind.load(app));
  const { isOnPhones, actions } = usePhonesOrList();
  useWholeWindow();
  return (
    <Page
      title={kind.title}
      isNarrow={!isOnPhones}
      actions={
        <>
          {actions}
          {kind.actions}
        </>
      }
    >
      <TemplateList kind={kind} list={list} isOnPhones={isOnPhones} />
    </Page>
  );
}
