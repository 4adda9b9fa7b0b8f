export const BackgroundVideoPlayer = ({ address }: { address: string }) => (
  // Browsers start a video by themselves only when it is muted.
  <video src={address} muted autoPlay loop playsInline aria-hidden="true" tabIndex={-1} />
);
