import { Button } from '../../../toolkit/controls/Button';

export interface ShopMainButtonProps {
  label: string;
  width: number;
  onPress?: () => void;
}

export const ShopMainButton = ({ label, width, onPress }: ShopMainButtonProps) => (
  <Button onPress={onPress} style={{ width, height: 45, fontSize: 16 }}>
    {label}
  </Button>
);
