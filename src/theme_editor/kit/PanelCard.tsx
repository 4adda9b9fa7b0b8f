import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { type EditorIconName, editorIcon } from '../../catalogues/icons/editorIcons';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { IconButton } from '../../toolkit/controls/IconButton';
import { IconView } from '../../toolkit/controls/IconView';
import { Reveal } from '../../toolkit/controls/Reveal';
import './PanelCard.css';
import { usePanelLook } from './usePanelLook';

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
  const toggle = onToggle && (
    <IconButton
      label={isOpen ? `Close ${title}` : `Open ${title}`}
      icon={editorIcon(isOpen ? 'expand_less' : 'expand_more')}
      aria-expanded={isOpen}
      onPress={onToggle}
    />
  );
  return (
    <section {...look} aria-label={title} className="panel-tints panel-card" data-joins={joins}>
      {icon && (
        <header className="panel-card-header">
          <ExplainedListTile
            leading={<IconView icon={editorIcon(icon)} color="var(--panel-accent)" />}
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
