import { Button } from '../../toolkit/controls/Button';
import { useToasts } from '../../toolkit/overlays/useToasts';
import { SettingTile } from '../kit/SettingTile';

const kinds = [
  { name: 'fixed', button: 'Fixed Snack', isFixed: true },
  { name: 'floating', button: 'Float Snack', isFixed: false },
];

/** Rows that show test messages as the app does, in the edited theme. */
export function TestSnackBars() {
  const toasts = useToasts();
  return kinds.map(({ name, button, isFixed }) => {
    const show = () =>
      toasts.show({
        text: `A SnackBar with SnackBarBehavior.${name}`,
        isFixed,
        hasCloseButton: true,
        duration: 3000,
      });
    return (
      <SettingTile
        key={name}
        title={`Show a ${name} test SnackBar`}
        onPress={show}
        trailing={<Button onPress={show}>{button}</Button>}
      />
    );
  });
}
