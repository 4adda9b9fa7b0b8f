import type { Panel, PanelRow } from '../../editor_kit/Panel';
import { profiles } from '../../model/fillDefaultSocialLinks';
import type { SocialLinks } from '../../model/shopSettings';
import { chatLink, profileLink } from './profileLinks';

const profile = (field: keyof typeof profiles, label: string): PanelRow<SocialLinks> => {
  const example = `${profiles[field]}your-page`;
  return {
    control: 'text',
    field,
    label,
    hint: example,
    help: example,
    complete: (typed) => profileLink(typed, profiles[field]),
    problem: `Enter the address of your page, such as ${example}`,
  };
};

/** The side menu and the account page share these links. */
export const socialLinkRows: Panel<SocialLinks> = [
  profile('facebook', 'Facebook Link'),
  profile('instagram', 'Instagram Link'),
  profile('twitter', 'Twitter Link'),
  profile('linkedIn', 'LinkedIn Link'),
  {
    control: 'text',
    field: 'whatsapp',
    label: 'WhatsApp',
    hint: 'https://wa.me/15550100100',
    help: 'The link and your whole number in digits, country code first: https://wa.me/15550100100, with a message if you like: https://wa.me/15550100100?text=Hello%20there. Not https://wa.me/+001-(555)0100100',
    complete: chatLink,
    problem: 'Enter your number with its country code, such as +1 555 010 0100',
  },
  // Shown as it is typed, so nothing completes it.
  {
    control: 'text',
    field: 'bottomText',
    label: 'Bottom Text',
    isVerbatim: true,
    hint: 'hello@example.com',
    help: 'hello@example.com or https://example.com or +1 555 010 0100',
  },
];
