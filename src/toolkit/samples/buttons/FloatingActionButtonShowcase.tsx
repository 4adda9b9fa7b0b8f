/*
 * Draws one shared icon on five floating buttons that differ in size. The two extended ones have
 * the same label, so that isCollapsed alone sets them apart. No button has a press handler.
 */
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { FloatingButton } from '../../controls/FloatingButton';
import { Samples } from '../Samples';

const icon = editorIcon('accessibility');

export const FloatingActionButtonShowcase = () => (
  <Samples>
    <FloatingButton label="FAB small" size="small" icon={icon} />
    <FloatingButton label="Extended" size="extended" isCollapsed icon={icon} />
    <FloatingButton label="Extended" size="extended" icon={icon} />
    <FloatingButton label="FAB standard" icon={icon} />
    <FloatingButton label="FAB large" size="large" icon={icon} />
  </Samples>
);
