/** Every sample, below each other. */
export const AllComponentsShowcase = () => null;
