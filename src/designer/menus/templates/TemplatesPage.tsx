import { observer } from 'mobx-react-lite';
import { useContext, useLayoutEffect, useState } from 'react';
import { siteLists } from '../../../api/siteLists';
import { useApp } from '../../../app_context/useApp';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import type { MenuTemplate } from '../../../model/templates';
import { Notice } from '../../../toolkit/content/Notice';
import { TapTarget } from '../../../toolkit/content/TapTarget';
import { Button } from '../../../toolkit/controls/Button';
import { DevicePreview } from '../../../toolkit/device/DevicePreview';
import { simulatedDevices } from '../../../toolkit/device/simulatedDevices';
import { LoadMoreList } from '../../../toolkit/lists/LoadMoreList';
import { Page } from '../../../toolkit/navigation/Page';
import { useViews, ViewContext } from '../../../toolkit/navigation/useViews';
import { ConfirmDialog } from '../../../toolkit/overlays/ConfirmDialog';
import { useThemeSource } from '../../../toolkit/theme/ThemeScope';
import type { AppMenu } from '../appMenus';
import { TemplateMenu } from './TemplateMenu';
import { TemplatePage } from './TemplatePage';
import './TemplatesPage.css';
import { TriedTemplate } from './TriedTemplate';

/** `await open<TriedTemplate>(<TemplatesPage … />)` is the ready-made menu that the owner wants. */
export const TemplatesPage = observer(function TemplatesPage({ menu }: { menu: AppMenu }) {
  const app = useApp();
  const [list] = useState(() => siteLists(app)[menu.templates]());
  const [tries] = useState(() => new WeakMap<MenuTemplate, TriedTemplate>());
  const view = useContext(ViewContext);
  useLayoutEffect(() => view?.coverAll(), [view]);

  const tryOut = (template: MenuTemplate) => {
    const tried = tries.get(template) ?? new TriedTemplate(template);
    tries.set(template, tried);
    return tried;
  };
  return (
    <Page title="Templates">
      <div className="menu-templates">
        <LoadMoreList
          label="Templates"
          list={list}
          empty={<Notice icon={editorIcon('dashboard_outlined')} title="There are no templates yet" />}
        >
          {(template) => <TemplateCard tried={tryOut(template)} menu={menu} />}
        </LoadMoreList>
      </div>
    </Page>
  );
});

const TemplateCard = observer(function TemplateCard({ tried, menu }: { tried: TriedTemplate; menu: AppMenu }) {
  const { open, close } = useViews();
  const theme = useThemeSource();
  const device = simulatedDevices[useApp().themeStore.simulatorDeviceIndex]!;
  const { template } = tried;
  const name = template.name ?? '';
  const add = async () => {
    const question = (
      <ConfirmDialog title="Add templates.">
        Would you like to add this template? Note. Adding this will delete existing {menu.name}
      </ConfirmDialog>
    );
    if (await open<boolean>(question)) close(tried);
  };
  return (
    <div className="menu-template">
      <TapTarget label={name} onTap={() => open(<TemplatePage tried={tried} menu={menu} />)}>
        <DevicePreview device={device} theme={theme}>
          <Page appBar={null}>
            <TemplateMenu template={template} menu={menu} />
          </Page>
        </DevicePreview>
        <h2>{name}</h2>
        {template.description && <p>{template.description}</p>}
      </TapTarget>
      <Button kind="text" aria-label={`ADD ${name}`} onPress={add}>
        ADD
      </Button>
    </div>
  );
});
