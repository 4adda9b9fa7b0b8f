import type { Panel, PanelRow } from '../../editor_kit/Panel';
import type { SocialLinks } from '../../model/shopSettings';
import { completeAddress } from '../../platform/webAddressOf';

const link = (field: keyof SocialLinks, label: string, hint: string, help = hint): PanelRow<SocialLinks> => ({
  control: 'text',
  field,
  label,
  hint,
  help,
  // The bottom text is shown as it is typed.
  complete: field === 'bottomText' ? undefined : completeAddress,
});

/** The side menu and the account page share these links. */
export const socialLinkRows: Panel<SocialLinks> = [
  link('facebook', 'Facebook Link', 'https://www.facebook.com/your-page'),
  link('instagram', 'Instagram Link', 'https://www.instagram.com/your-page'),
  link('twitter', 'Twitter Link', 'https://twitter.com/your-page'),
  link('linkedIn', 'LinkedIn Link', 'https://www.linkedin.com/company/your-page'),
  link(
    'whatsapp',
    'WhatsApp',
    'https://wa.me/15550100100',
    'The link and your whole number in digits, country code first: https://wa.me/15550100100, with a message if you like: https://wa.me/15550100100?text=Hello%20there. Not https://wa.me/+001-(555)0100100',
  ),
  link('bottomText', 'Bottom Text', 'hello@example.com', 'hello@example.com or https://example.com or +1 555 010 0100'),
];
