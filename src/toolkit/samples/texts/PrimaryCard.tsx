import { observer } from 'mobx-react-lite';
import type { CSSProperties, ReactNode } from 'react';
import { Card } from '../../controls/Card';
import { cssColor } from '../../theme/color';
import { propertyName } from '../../theme/customProperties';
import { textStyleNames } from '../../theme/Theme';
import { useFromTheme } from '../../theme/useFromTheme';

/**
 * A flat card in the primary colour, with the colours of the primary text theme. Setting these in every theme would
 * slow down a dragged slider.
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
