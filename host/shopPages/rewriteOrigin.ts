// The colon and the slash of an address, also as JSON, URLs and HTML escape them, even several times over. Without a
// limit for the backslashes, a long row of them would take seconds.
const COLON = String.raw`(?::|%(?:25)*3[Aa]|\\{1,31}u003[Aa]|&#(?:58|x3[Aa]);)`;
const SLASH = String.raw`(?:\\{0,31}/|(?:%(?:25)*5[Cc]){0,31}%(?:25)*2[Ff]|\\{1,31}u002[Ff]|&#(?:47|x2[Ff]);)`;

/**
 * Replaces one origin by another, escaped as the old one was, so that the way back gives the same text. Also works on
 * bytes that are decoded as `latin1`.
 */
export function rewriteOrigin(from: URL, to: URL): (text: string) => string {
  const name = from.hostname.replace(/[.[\]]/g, '\\$&') + (from.port && COLON + from.port);
  const scheme = from.protocol.slice(0, -1);
  const written = new RegExp(
    String.raw`(?:${scheme}(${COLON})|(?<!${COLON}))(${SLASH}{2})${name}(?![\w-]|\.\w|${COLON}\d)`,
    'g',
  );
  return (text) => {
    // Saves time: most texts don't name their site, and some are large.
    if (!text.includes(from.hostname)) return text;
    return text.replace(written, (_found, colon: string | undefined, slashes: string) => {
      const beforePort = colon ?? /%(?:25)*(?=2F)/i.exec(slashes)?.[0].concat('3A') ?? ':';
      const host = to.port ? to.hostname + beforePort + to.port : to.hostname;
      return (colon ? to.protocol.slice(0, -1) + colon : '') + slashes + host;
    });
  };
}
