import type { ReactNode } from 'react';
import { Button } from '../../../toolkit/controls/Button';
import './ShopBar.css';

interface ShopMainButtonProps {
  label: string;
  width: number;
  onPress?: () => void;
}

export const ShopMainButton = ({ label, width, onPress }: ShopMainButtonProps) => (
  <Button onPress={onPress} style={{ width, height: 45, fontSize: 16 }}>
    {label}
  </Button>
);

/** A bar at the lower edge of a shop page, even if the page is short. */
export const ShopBar = ({ children }: { children: ReactNode }) => <footer className="shop-bar">{children}</footer>;
