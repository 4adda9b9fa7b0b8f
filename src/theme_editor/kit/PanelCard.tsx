import { computed } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { IconButton } from '../../toolkit/controls/IconButton';
import { IconView } from '../../toolkit/controls/IconView';
import { Reveal } from '../../toolkit/controls/Reveal';
import { blendOver, withOpacity } from '../../toolkit/theme/color';
import type { Theme } from '../../toolkit/theme/Theme';
import { useThemeSource } from '../../toolkit/theme/ThemeScope';
import { useLook } from '../../toolkit/theme/useLook';
import { colorsAreClose } from './colorsAreClose';
import './PanelCard.css';

export interface PanelCardProps {
  /** What a screen reader calls it, and its header. */
  title: string;
  /** Without it there is no header. */
  icon?: EditorIconName;
  /** In place of the button that opens and closes the card. */
  trailing?: ReactNode;
  isOpen?: boolean;
  onToggle?: () => void;
  /** The side on which it meets another card. */
  joins?: 'start' | 'end';
  children: ReactNode;
}

function needsOutline({ brightness, colors, themeColors }: Theme, hasHeader: boolean): boolean {
  const { card, scaffoldBackground } = themeColors;
  const isLight = brightness === 'light';
  const header = blendOver(withOpacity(colors.surfaceTint, (isLight ? 10 : 16) / 255), card);
  return (hasHeader ? [card, header] : [card]).some((color) => colorsAreClose(color, scaffoldBackground, isLight));
}

export const PanelCard = observer(function PanelCard({
  icon,
  title,
  trailing,
  isOpen = true,
  onToggle,
  joins,
  children,
}: PanelCardProps) {
  const theme = useThemeSource();
  // Follows the answer, not each step of a dragged setting.
  const isOutlined = computed(() => needsOutline(theme.get(), icon !== undefined)).get();
  const toggle = onToggle && (
    <IconButton
      label={isOpen ? `Close ${title}` : `Open ${title}`}
      icon={editorIcon(isOpen ? 'expand_less' : 'expand_more')}
      aria-expanded={isOpen}
      onPress={onToggle}
    />
  );
  return (
    <section
      aria-label={title}
      className="panel-card"
      data-brightness={useLook().brightness}
      data-outlined={isOutlined || undefined}
      data-joins={joins}
    >
      {icon && (
        <header className="panel-card-header">
          <ExplainedListTile
            leading={<IconView icon={editorIcon(icon)} color="var(--primary)" />}
            title={title}
            trailing={trailing ?? toggle}
            onPress={onToggle}
          />
        </header>
      )}
      <Reveal isOpen={isOpen}>{children}</Reveal>
    </section>
  );
});
