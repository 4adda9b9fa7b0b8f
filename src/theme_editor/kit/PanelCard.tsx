import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { Reveal } from '../../toolkit/controls/Reveal';
import './PanelCard.css';
import { usePanelLook } from './usePanelLook';

export interface PanelCardProps {
  /** The text of the header. It names the card for screen readers, too. */
  title: string;
  /** Without an icon, the card has no header. */
  icon?: EditorIconName;
  /** Replaces the arrow at the end of the header. */
  trailing?: ReactNode;
  isOpen?: boolean;
  onToggle?: () => void;
  /** The side on which the card touches another card. Its corners aren't round there. */
  joins?: 'start' | 'end';
  children: ReactNode;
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
  const look = usePanelLook(icon !== undefined);
  const arrow = onToggle && <IconView icon={editorIcon(isOpen ? 'expand_less' : 'expand_more')} />;
  return (
    <section {...look} aria-label={title} className="panel-tints panel-card" data-joins={joins}>
      {icon && (
        <h2 className="panel-card-header">
          <ListTile
            leading={<IconView icon={editorIcon(icon)} color="var(--panel-accent)" />}
            title={title}
            trailing={trailing ?? arrow}
            aria-expanded={onToggle && isOpen}
            onPress={onToggle}
          />
        </h2>
      )}
      <Reveal isOpen={isOpen}>{children}</Reveal>
    </section>
  );
});
