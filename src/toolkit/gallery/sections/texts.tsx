import { PrimaryTextThemeShowcase, TextThemeShowcase } from '../../samples/texts/TextThemeShowcases';

export default function Texts() {
  return (
    <>
      <TextThemeShowcase />
      <PrimaryTextThemeShowcase />
    </>
  );
}
