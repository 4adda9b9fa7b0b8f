import { observable } from 'mobx';

/** The index of the selected tab on the first screen; 0 is Home. */
export const firstTab = observable.box(0);
