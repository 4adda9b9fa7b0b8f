import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import logo from '../../../../assets/images/logo.png';
import { useAppModel } from '../../../app_context/useApp';
import type { SocialLinks } from '../../../model/shopSettings';
import { linkOfText } from '../../../platform/linkOfText';
import { openLink } from '../../../platform/openLink';
import { NetworkImage } from '../../../toolkit/content/NetworkImage';
import { Button } from '../../../toolkit/controls/Button';
import { CollapsingAppBar } from '../../../toolkit/navigation/CollapsingAppBar';
import { useScrollToEdited } from '../../../toolkit/navigation/edited';
import { useShopLogo } from '../../theme/useShopLogo';
import type { AppMenu } from '../appMenus';
import { GroupsPreview, type GroupsPreviewProps } from './GroupsPreview';
import './MenuPreview.css';
import { SocialIcons } from './SocialIcons';

export interface MenuPreviewProps extends GroupsPreviewProps {
  /** The menu whose header picture and social links are shown around the groups. */
  menu: AppMenu;
  /** Shown in place of the shop's own social links. */
  links?: SocialLinks;
  actions?: ReactNode;
}

/** A whole menu of the app: its header picture, its groups and the shop's social links. */
export const MenuPreview = observer(function MenuPreview({ menu, links, actions, ...groups }: MenuPreviewProps) {
  const settings = useAppModel().design.appSettings.content;
  const picture = settings[menu.backgroundImage];
  const shopLogo = useShopLogo();
  const { bottomText } = links ?? settings.socialLink;
  const end = useRef<HTMLDivElement>(null);
  const isTyped = useScrollToEdited(settings.socialLink, end);
  return (
    <div className="app-screen menu-preview">
      <CollapsingAppBar
        isStretching
        height={150}
        leading={null}
        actions={actions}
        background={<NetworkImage address={picture || shopLogo || logo} fit={picture ? 'cover' : 'contain'} />}
      />
      <GroupsPreview {...groups} />
      <div ref={end} className="menu-preview-links" data-edited={isTyped || undefined}>
        {settings[menu.hasSocialLinks] && <SocialIcons links={links ?? settings.socialLink} />}
        {bottomText && (
          <div className="menu-preview-end">
            <Button kind="text" onPress={() => openLink(linkOfText(bottomText) ?? '')}>
              {bottomText}
            </Button>
          </div>
        )}
      </div>
    </div>
  );
});
