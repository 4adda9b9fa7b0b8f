/** Messages for the shop's owner, by the reason why no answer came. */
const failures = {
  notFound: 'There is no site at this address.',
  refused: 'The site can’t be reached.',
  timedOut: 'The site took too long to answer.',
  certificate: 'The site’s certificate is not valid, so the connection would not be safe.',
  redirected: 'The site has moved to another address. Please add it again.',
  circle: 'The site redirects in a circle, so no answer comes. Whoever looks after it can mend that.',
  tooLarge: 'The site’s answer is too large.',
  notConnected: 'This address belongs to no connected site.',
  pageClosed: 'The connection to the shop has ended.',
  // This is a conflict. Its name must stay, since windows that are still open after an update know it.
  overtaken: 'It was saved from another window or device meanwhile.',
  noAccess: 'Open the link that was printed when the application was started.',
  hostAway: 'The application’s host doesn’t answer. Is it still running?',
};
/** `redirected` means that the host didn't follow a redirect: to another site, or that of a POST to another page. */
export type SiteFailure = keyof typeof failures;

export class SiteError extends Error {
  constructor(
    readonly failure: SiteFailure,
    /** The address to which the site redirects, if the failure is `redirected`. */
    readonly address?: string,
  ) {
    super(address ? `${failures[failure]} (${new URL(address).origin})` : failures[failure]);
    this.name = 'SiteError';
  }
}
