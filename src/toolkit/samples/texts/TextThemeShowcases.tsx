import { observer } from 'mobx-react-lite';
import { familyInUse } from '../../../catalogues/fonts/textStyleForFamily';
import { type TextStyleName, textStyleNames } from '../../theme/Theme';
import { textStyle } from '../../theme/textStyle';
import { useFromTheme } from '../../theme/useFromTheme';
import './TextThemeShowcases.css';

interface Place {
  isOnPrimary?: boolean;
}

const FontLine = observer(function FontLine({ isOnPrimary }: Place) {
  const family = useFromTheme(({ fontFamily }) => familyInUse(fontFamily));
  return <p style={{ ...textStyle('titleMedium', isOnPrimary), fontWeight: 600 }}>Font: {family}</p>;
});

/** `displayLarge` is shown as "Display Large". */
const inWords = (name: TextStyleName) => name[0]!.toUpperCase() + name.slice(1).replace(/[A-Z]/, ' $&');

const StyleLine = observer(function StyleLine({ name, isOnPrimary }: Place & { name: TextStyleName }) {
  const size = useFromTheme(({ textTheme }) => textTheme[name].fontSize.toFixed());
  return (
    <p style={textStyle(name, isOnPrimary)}>
      {inWords(name)} ({size})
    </p>
  );
});

const TextStyles = (place: Place) => (
  <div className="text-theme-showcase">
    <FontLine {...place} />
    {textStyleNames.map((name) => (
      <StyleLine key={name} name={name} {...place} />
    ))}
  </div>
);

export const TextThemeShowcase = () => <TextStyles />;

/** To be put on the primary colour. */
export const PrimaryTextThemeShowcase = () => <TextStyles isOnPrimary />;
