import type { MenuItem } from '../../../model/menuItem';

export const titleOf = ({ title }: MenuItem) => title || 'Untitled';
