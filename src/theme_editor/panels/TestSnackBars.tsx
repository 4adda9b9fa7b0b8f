import { Button } from '../../toolkit/controls/Button';
import { ExplainedListTile } from '../../toolkit/controls/ExplainedListTile';
import { useToasts } from '../../toolkit/overlays/useToasts';
import { useThemeOfViews } from '../../toolkit/theme/ThemeScope';

const kinds = [
  { name: 'fixed', button: 'Fixed Snack', isFixed: true },
  { name: 'floating', button: 'Float Snack', isFixed: false },
];

/** Rows that show test messages as the app does, in the edited theme. */
export function TestSnackBars() {
  const toasts = useToasts();
  const theme = useThemeOfViews();
  return kinds.map(({ name, button, isFixed }) => {
    const show = () =>
      toasts.show({
        text: `A SnackBar with SnackBarBehavior.${name}`,
        isFixed,
        action: { label: 'Close' },
        theme,
        duration: 3000,
      });
    return (
      <ExplainedListTile
        key={name}
        title={`Show a ${name} test SnackBar`}
        onPress={show}
        trailing={<Button onPress={show}>{button}</Button>}
      />
    );
  });
}
