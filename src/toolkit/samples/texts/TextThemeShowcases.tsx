import { observer } from 'mobx-react-lite';
import { familyInUse } from '../../../catalogues/fonts/fontFamilies';
import { type TextStyleName, textStyleNames } from '../../theme/Theme';
import { textStyle } from '../../theme/textStyle';
import { useFromTheme } from '../../theme/useFromTheme';
import { PrimaryCard } from './PrimaryCard';
import './TextThemeShowcases.css';

const FontLine = observer(function FontLine() {
  const family = useFromTheme(({ fontFamily }) => familyInUse(fontFamily));
  return <p style={{ ...textStyle('titleMedium'), fontWeight: 600 }}>Font: {family}</p>;
});

/** Turns `displayLarge` into "Display Large". */
const inWords = (name: TextStyleName) => name[0]!.toUpperCase() + name.slice(1).replace(/[A-Z]/, ' $&');

const StyleLine = observer(function StyleLine({ name }: { name: TextStyleName }) {
  const size = useFromTheme(({ textTheme }) => textTheme[name].fontSize.toFixed());
  return (
    <p style={textStyle(name)}>
      {inWords(name)} ({size})
    </p>
  );
});

export const TextThemeShowcase = () => (
  <div className="text-theme-showcase">
    <FontLine />
    {textStyleNames.map((name) => (
      <StyleLine key={name} name={name} />
    ))}
  </div>
);

export const PrimaryTextThemeShowcase = () => (
  <PrimaryCard>
    <TextThemeShowcase />
  </PrimaryCard>
);
