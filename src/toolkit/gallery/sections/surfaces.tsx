import { Card } from '../../controls/Card';
import { CardShowcase } from '../../samples/inputs/CardShowcase';
import { MaterialShowcase } from '../../samples/inputs/MaterialShowcase';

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
