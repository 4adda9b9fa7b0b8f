import { textStyle } from '../../../toolkit/theme/textStyle';
import './M3DemoTypographyPage.css';

const uses = ['Display', 'Headline', 'Title', 'Label', 'Body'] as const;
const sizes = ['Large', 'Medium', 'Small'] as const;

export const M3DemoTypographyPage = () => (
  <div className="m3-demo-screen m3-typography">
    {uses.flatMap((use) =>
      sizes.map((size) => (
        <p key={use + size} style={textStyle(`${use.toLowerCase() as Lowercase<typeof use>}${size}`)}>
          {use} {size}
        </p>
      )),
    )}
  </div>
);
