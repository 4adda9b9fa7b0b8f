import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { AppOnPhone } from '../../../editor_kit/AppOnPhone';
import { PreviewedPage } from '../../../editor_kit/PreviewedPage';
import type { Brightness } from '../../../toolkit/theme/Theme';
import { ThemeScope, useThemes } from '../../../toolkit/theme/ThemeScope';
import { useLook } from '../../../toolkit/theme/useLook';
import { BrightnessButton } from '../../theme/BrightnessButton';
import { nameOf } from '../TemplateKind';
import { ApplyButton } from '../TemplateUse';
import { asThemeAndHomePage } from './asThemeAndHomePage';
import { ThemeTemplatePreviewHost, type ThemeTemplatePreviewHostProps } from './ThemeTemplatePreviewHost';
import { templateThemes } from './templateThemes';

/** A ready-made design at full size, in which the owner can look around, by day and by night, before applying it. */
export const ThemeTemplatePage = observer(function ThemeTemplatePage({ template }: ThemeTemplatePreviewHostProps) {
  const around = useThemes();
  const ofEditor = useLook().brightness;
  const [chosen, choose] = useState<Brightness>();
  const brightness = chosen ?? ofEditor;
  const themes = templateThemes(template) ?? around;
  return (
    <PreviewedPage
      title={nameOf(template)}
      actions={
        <>
          <BrightnessButton brightness={brightness} onChange={choose} />
          <ApplyButton template={template} use={asThemeAndHomePage} />
        </>
      }
      preview={
        <ThemeScope theme={themes.theme(brightness)} themes={themes}>
          <AppOnPhone>
            <ThemeTemplatePreviewHost template={template} />
          </AppOnPhone>
        </ThemeScope>
      }
    />
  );
});
