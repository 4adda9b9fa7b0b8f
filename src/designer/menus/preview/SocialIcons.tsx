import { observer } from 'mobx-react-lite';
import { type EditorIconName, editorIcon } from '../../../catalogues/icons/editorIcons';
import type { SocialLinks } from '../../../model/shopSettings';
import { openLink } from '../../../platform/openLink';
import { IconButton } from '../../../toolkit/controls/IconButton';
import { IconView } from '../../../toolkit/controls/IconView';
import './SocialIcons.css';

type Network = [link: keyof SocialLinks, name: string, icon: EditorIconName, color: string];

const networks: readonly Network[] = [
  ['facebook', 'Facebook', 'fontAwesome.facebookF', '#4267b2'],
  ['twitter', 'Twitter', 'fontAwesome.twitter', '#1da1f2'],
  ['linkedIn', 'LinkedIn', 'fontAwesome.linkedinIn', '#0e76a8'],
  ['instagram', 'Instagram', 'fontAwesome.instagram', '#fb3958'],
  ['whatsapp', 'WhatsApp', 'fontAwesome.whatsapp', '#128c7e'],
];

export const SocialIcons = observer(function SocialIcons({ links }: { links: SocialLinks }) {
  return (
    <div className="social-icons">
      {networks.map(
        ([link, name, icon, color]) =>
          links[link] && (
            <IconButton key={link} label={name} onPress={() => openLink(links[link])}>
              <IconView icon={editorIcon(icon)} color={color} />
            </IconButton>
          ),
      )}
    </div>
  );
});
