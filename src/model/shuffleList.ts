/** Shuffles the list itself; every order is equally likely. */
export function shuffleList(list: unknown[]) {
  for (let last = list.length - 1; last > 0; last--) {
    const other = Math.floor(Math.random() * (last + 1));
    [list[last], list[other]] = [list[other], list[last]];
  }
}
