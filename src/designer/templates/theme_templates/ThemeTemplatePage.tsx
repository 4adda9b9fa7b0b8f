import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PreviewedPage } from '../../../editor_kit/PreviewedPage';
import type { Brightness } from '../../../toolkit/theme/Theme';
import { ThemeScope, useThemes } from '../../../toolkit/theme/ThemeScope';
import { useLook } from '../../../toolkit/theme/useLook';
import { BrightnessButton } from '../../theme/BrightnessButton';
import { ApplyButton } from '../applyTemplate';
import { ThemeTemplatePreviewHost, type ThemeTemplatePreviewHostProps } from './ThemeTemplatePreviewHost';
import './ThemeTemplatePage.css';
import { templateThemes } from './templateThemes';
import { useOfThemeTemplates } from './useOfThemeTemplates';

/** Where the owner walks through a ready-made design, by day and by night, and takes it over. */
export const ThemeTemplatePage = observer(function ThemeTemplatePage({ template }: ThemeTemplatePreviewHostProps) {
  const around = useThemes();
  const ofEditor = useLook().brightness;
  const [chosen, choose] = useState<Brightness>();
  const brightness = chosen ?? ofEditor;
  const themes = templateThemes(template) ?? around;
  return (
    <PreviewedPage
      title={template.name ?? ''}
      actions={
        <>
          <BrightnessButton brightness={brightness} onChange={choose} />
          <ApplyButton template={template} use={useOfThemeTemplates} />
        </>
      }
      preview={
        <ThemeScope theme={themes.theme(brightness)} themes={themes}>
          <div className="theme-template-app">
            <ThemeTemplatePreviewHost template={template} />
          </div>
        </ThemeScope>
      }
    />
  );
});
