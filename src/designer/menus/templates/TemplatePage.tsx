import { observer } from 'mobx-react-lite';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { BoolFieldSwitch } from '../../../editor_kit/BoolFieldSwitch';
import { PreviewedPage } from '../../../editor_kit/PreviewedPage';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { nameOf } from '../../templates/TemplateKind';
import { AllIconsRows } from '../icons/AllIconsRows';
import { colorIconsEach, firstStyle, itemsOf } from '../icons/allIcons';
import { TrailingIcons } from '../icons/TrailingIcons';
import { TemplateMenu, type TemplateMenuProps } from './TemplateMenu';
import type { TriedTemplate } from './TriedTemplate';

export interface TemplatePageProps extends Omit<TemplateMenuProps, 'template'> {
  tried: TriedTemplate;
}

/** A ready-made menu at full size, whose icons the owner can restyle before adding it to the app. */
export const TemplatePage = observer(function TemplatePage({ tried, menu, actions }: TemplatePageProps) {
  const { template, hasIcons } = tried;
  const { menuGroup: groups } = template;
  const shuffles = hasIcons && firstStyle(groups) && (
    <>
      <IconButton
        label="One color for all icons"
        icon={editorIcon('cupertino.shuffle')}
        onPress={() => tried.colorAlike()}
      />
      <IconButton
        label="A color for each icon"
        icon={editorIcon('cupertino.shuffle')}
        onPress={() => colorIconsEach(groups)}
      />
    </>
  );
  const trailing = <TrailingIcons items={itemsOf(groups)} />;
  return (
    <PreviewedPage
      title={nameOf(template)}
      actions={actions}
      preview={<TemplateMenu template={template} menu={menu} actions={shuffles} />}
    >
      {hasIcons ? <AllIconsRows groups={groups}>{trailing}</AllIconsRows> : trailing}
      <BoolFieldSwitch label="Remove Icons" value={!hasIcons} onChange={(isOn) => tried.showIcons(!isOn)} />
    </PreviewedPage>
  );
});
