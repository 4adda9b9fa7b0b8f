import { Button } from '../../../toolkit/controls/Button';

export interface ShopWideButtonProps {
  label: string;
  width: number;
  onPress?: () => void;
}

export const ShopWideButton = ({ label, width, onPress }: ShopWideButtonProps) => (
  <Button onPress={onPress} style={{ width, height: 45, fontSize: 16 }}>
    {label}
  </Button>
);
