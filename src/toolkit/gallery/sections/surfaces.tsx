import { Card } from '../../controls/Card';
import { CardShowcase } from '../../samples/surfaces/CardShowcase';
import { MaterialShowcase } from '../../samples/surfaces/MaterialShowcase';

export default function Surfaces() {
  return (
    <>
      {(['elevated', 'filled', 'outlined'] as const).map((kind) => (
        <Card key={kind} kind={kind} onPress={() => {}} style={{ padding: 16, marginBlock: 8 }}>
          {kind}
        </Card>
      ))}
      <CardShowcase withExplanation />
      <br />
      <MaterialShowcase withExplanation />
    </>
  );
}
