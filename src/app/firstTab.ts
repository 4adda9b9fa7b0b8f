import { observable } from 'mobx';

/** Which of the three first pages is shown; 0 is the home page. */
export const firstTab = observable.box(0);
