/** In logical pixels, of the window or of the simulated device on which it stands, also after that is turned. */
export const MediaSize = () => <span ref={tellSize} />;

function tellSize(text: HTMLElement) {
  const screen = text.ownerDocument.defaultView!;
  const tell = () => {
    text.textContent = `Media size (w:${screen.innerWidth.toFixed()}, h:${screen.innerHeight.toFixed()})`;
  };
  tell();
  screen.addEventListener('resize', tell);
  return () => screen.removeEventListener('resize', tell);
}
