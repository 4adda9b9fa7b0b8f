import { observer } from 'mobx-react-lite';
import { useApp } from '../../app_context/useApp';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Notice } from '../../toolkit/content/Notice';
import { TapTarget } from '../../toolkit/content/TapTarget';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { DevicePreview } from '../../toolkit/device/DevicePreview';
import { simulatedDevices } from '../../toolkit/device/simulatedDevices';
import { type GrowingList, LoadMoreList } from '../../toolkit/lists/LoadMoreList';
import { Page } from '../../toolkit/navigation/Page';
import { useViews } from '../../toolkit/navigation/useViews';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import { nameOf, type Template, type TemplateKind } from './TemplateKind';
import './TemplateList.css';

/** The list gets its templates from the page around it, so `load` is left out. */
export type ShownKind<Of extends Template> = Omit<TemplateKind<Of>, 'load'>;

export interface TemplateListProps<Of extends Template> {
  kind: ShownKind<Of>;
  list: GrowingList<Of>;
  isOnPhones: boolean;
}

export const TemplateList = <Of extends Template>({ kind, list, isOnPhones }: TemplateListProps<Of>) => (
  <div className={isOnPhones ? 'templates-on-phones' : undefined}>
    <LoadMoreList
      label={kind.title}
      list={list}
      empty={
        <Notice icon={editorIcon('dashboard_outlined')} title="No Templates!">
          {kind.purpose}
        </Notice>
      }
    >
      {(template) =>
        isOnPhones ? (
          <TemplateOnPhone kind={kind} template={template} />
        ) : (
          <TemplateRow kind={kind} template={template} />
        )
      }
    </LoadMoreList>
  </div>
);

interface TemplateProps<Of extends Template> {
  kind: ShownKind<Of>;
  template: Of;
}

const TemplateOnPhone = observer(function TemplateOnPhone<Of extends Template>({ kind, template }: TemplateProps<Of>) {
  const views = useViews();
  const around = useThemeSource();
  const device = simulatedDevices[useApp().themeStore.simulatorDeviceIndex]!;
  const theme = kind.themes?.(template)?.theme(around.get().brightness) ?? around;
  const name = nameOf(template);
  return (
    <div className="template-on-phone">
      <TapTarget label={name} onTap={() => void kind.open(template, views)}>
        <DevicePreview name={name} device={device} theme={theme}>
          <Page appBar={null}>{kind.preview(template)}</Page>
        </DevicePreview>
        <h2>{name}</h2>
        {template.description && <p>{template.description}</p>}
      </TapTarget>
      {kind.button && <div className="template-buttons">{kind.button(template)}</div>}
    </div>
  );
});

const TemplateRow = observer(function TemplateRow<Of extends Template>({ kind, template }: TemplateProps<Of>) {
  const views = useViews();
  return (
    <ListTile
      title={nameOf(template)}
      subtitle={template.description}
      trailing={kind.button?.(template) ?? <IconView icon={editorIcon('chevron_right')} />}
      onPress={() => void kind.open(template, views)}
    />
  );
});
