import { observable } from 'mobx';

/** The index of the selected tab on the first screen; 0 is Home. */
export const selectedTab = observable.box(0);
