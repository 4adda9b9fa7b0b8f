import type { ReactNode } from 'react';
import './ShopBar.css';

/** Stays at the lower edge of a page, whatever is above it. */
export const ShopBar = ({ children }: { children: ReactNode }) => <footer className="shop-bar">{children}</footer>;
