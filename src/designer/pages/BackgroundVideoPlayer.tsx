/** A film that plays over and over behind something else. */
export const BackgroundVideoPlayer = ({ address }: { address: string }) => (
  // Browsers start by themselves only what is silent.
  <video src={address} muted autoPlay loop playsInline aria-hidden="true" tabIndex={-1} />
);
