const hostName = /^localhost$|^\[.+\]$|\.(\d+|[a-z][a-z0-9-]+)$/;

/** The web address that somebody typed, with "https://" in front if it had no scheme. Undefined for other texts. */
export function webAddressOf(typed: string): string | undefined {
  const text = typed.trim();
  const address = /^(\w+:\/\/|mailto:)/i.test(text) ? text : `https://${text.replace(/^\/\//, '')}`;
  // Browsers take a mere number, such as a year, for the address of a computer.
  if (address.length > 2083 || /\s|^https:\/\/\d+$/.test(address) || !URL.canParse(address)) return undefined;
  const { protocol, hostname, port } = new URL(address);
  return /^(https?|ftp):$/.test(protocol) && hostName.test(hostname) && port !== '0' ? address : undefined;
}
