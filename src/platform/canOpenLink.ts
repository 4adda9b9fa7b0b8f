const schemes = /^(https?|mailto|tel|sms|whatsapp|tg):/i;

/** Only links with these schemes may be opened, since others, such as `javascript:`, can do harm. */
export const canOpenLink = (address: string) => schemes.test(address.trim());
