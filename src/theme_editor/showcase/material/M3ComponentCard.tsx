import type { ReactNode } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { Card } from '../../../toolkit/controls/Card';
import { IconView } from '../../../toolkit/controls/IconView';
import { WithTooltip } from '../../../toolkit/controls/WithTooltip';
import { textStyle } from '../../../toolkit/theme/textStyle';
import '../../kit/renderWhenVisible.css';
import './M3ComponentCard.css';

export interface M3DemoComponentGroup {
  title: string;
  samples: readonly M3DemoSample[];
}

export interface M3DemoSample {
  title: string;
  /** Tells which components the sample is made of. */
  explanation: string;
  content: ReactNode;
}

export const M3ComponentCard = ({ title, explanation, content }: M3DemoSample) => (
  <section aria-label={title} className="m3-component-card render-when-visible">
    <header>
      <h3 style={textStyle('titleSmall')}>{title}</h3>
      <WithTooltip text={explanation}>
        <IconView icon={editorIcon('info_outline')} size={16} />
      </WithTooltip>
    </header>
    <Card kind="outlined">{content}</Card>
  </section>
);
