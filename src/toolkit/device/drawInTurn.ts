let turns = Promise.resolve();

/**
 * Devices that come into view together are drawn one by one, so that their page goes on scrolling. Gives the function for
 * one that has left before its turn came.
 */
export function drawInTurn(draw: () => void): () => void {
  let isLeft = false;
  turns = turns.then(async () => {
    if (isLeft) return;
    await new Promise((next) => setTimeout(next));
    if (!isLeft) draw();
  });
  return () => {
    isLeft = true;
  };
}
