import type { CSSProperties, ReactNode } from 'react';
import { Card } from '../../controls/Card';

const onPrimary = { '--fill': 'var(--primary)' } as CSSProperties;

/** A flat card in the primary colour, for text that is made for it. */
export const PrimaryCard = ({ children }: { children: ReactNode }) => (
  <Card kind="filled" style={onPrimary}>
    <div style={{ padding: 16 }}>{children}</div>
  </Card>
);
