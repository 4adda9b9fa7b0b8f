/** Shows the size of the window in logical pixels. In the simulator that is the size of the device's screen. */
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
