import { textStyleNames } from '../../theme/Theme';
import { textStyle } from '../../theme/textStyle';

export default function Texts() {
  return textStyleNames.map((name) => (
    <p key={name} style={{ ...textStyle(name), overflowWrap: 'anywhere' }}>
      {name}
    </p>
  ));
}
