/** As `ref`, for what is chosen in a list: it is seen when the list opens. */
export const bringIntoView = (element: Element | null) => element?.scrollIntoView({ block: 'nearest' });
