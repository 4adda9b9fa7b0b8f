import { observer } from 'mobx-react-lite';
import type { CSSProperties, ReactNode } from 'react';
import { Card } from '../../controls/Card';
import { cssColor } from '../../theme/color';
import { propertyName } from '../../theme/customProperties';
import { textStyleNames } from '../../theme/Theme';
import { useFromTheme } from '../../theme/useFromTheme';

/**
 * A flat card in the primary colour, on which the text styles are those of the primary text theme. It writes them itself:
 * in every theme they would cost a dragged slider time, and hardly anything needs them.
 */
export const PrimaryCard = observer(function PrimaryCard({ children }: { children: ReactNode }) {
  const colors = useFromTheme(({ primaryTextTheme }) =>
    Object.fromEntries(
      textStyleNames.map((name) => [`${propertyName(name)}-color`, cssColor(primaryTextTheme[name].color)]),
    ),
  );
  return (
    <Card kind="filled" style={{ '--fill': 'var(--primary)', ...colors } as CSSProperties}>
      <div style={{ padding: 16 }}>{children}</div>
    </Card>
  );
});
