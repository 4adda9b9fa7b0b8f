/** Pauses the video and audio that play in an element. Returns a function that resumes them. */
export function pauseMedia(element: HTMLElement): () => void {
  const running = [...element.querySelectorAll<HTMLMediaElement>('video, audio')].filter((media) => !media.paused);
  for (const media of running) media.pause();
  return () => {
    // What was removed meanwhile would play on, unseen.
    for (const media of running) if (media.isConnected) media.play().catch(() => {});
  };
}
