const schemes = /^(https?|mailto|tel|sms|whatsapp|tg):/i;

/** A link that may leave the application: with a scheme that is known to be harmless. */
export const canOpenLink = (address: string) => schemes.test(address.trim());
