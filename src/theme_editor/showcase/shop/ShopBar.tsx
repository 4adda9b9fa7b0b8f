import type { ReactNode } from 'react';
import './ShopBar.css';

/** A bar at the lower edge of a shop page, even if the page is short. */
export const ShopBar = ({ children }: { children: ReactNode }) => <footer className="shop-bar">{children}</footer>;
