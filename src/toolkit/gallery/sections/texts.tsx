import { PrimaryCard } from '../../samples/texts/PrimaryCard';
import { PrimaryTextThemeShowcase, TextThemeShowcase } from '../../samples/texts/TextThemeShowcases';

export default function Texts() {
  return (
    <>
      <TextThemeShowcase />
      <PrimaryCard>
        <PrimaryTextThemeShowcase />
      </PrimaryCard>
    </>
  );
}
