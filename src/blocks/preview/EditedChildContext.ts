import { createContext } from 'react';
import type { MenuItem } from '../../model/menuItem';

/** The one of a block's children that is being edited: a block that shows one at a time shows this one. */
export const EditedChildContext = createContext<MenuItem | null>(null);
