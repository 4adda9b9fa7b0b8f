/** Use this as the `ref` of a list's selected entry, so that the list opens with that entry in view. */
export const bringIntoView = (element: Element | null) => element?.scrollIntoView({ block: 'nearest' });
