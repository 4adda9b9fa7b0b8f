import { Button } from '../../../toolkit/controls/Button';

export interface ShopWideButtonProps {
  label: string;
  width: number;
  onPress?: () => void;
}

/** The main button of a shop page, such as “Add to Cart”. */
export const ShopWideButton = ({ label, width, onPress }: ShopWideButtonProps) => (
  <Button onPress={onPress} style={{ width, height: 45, fontSize: 16 }}>
    {label}
  </Button>
);
