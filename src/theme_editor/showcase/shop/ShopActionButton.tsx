import { Button } from '../../../toolkit/controls/Button';

export interface ShopActionButtonProps {
  label: string;
  width: number;
  onPress?: () => void;
}

/** What a page of the shop is there for. */
export const ShopActionButton = ({ label, width, onPress }: ShopActionButtonProps) => (
  <Button onPress={onPress} style={{ width, height: 45, fontSize: 16 }}>
    {label}
  </Button>
);
