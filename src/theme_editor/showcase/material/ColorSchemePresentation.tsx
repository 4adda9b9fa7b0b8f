import { observer } from 'mobx-react-lite';
import { contrastingRole, mainRoles } from '../../../theming/contrastingRole';
import { Card } from '../../../toolkit/controls/Card';
import { cssColor, isLight } from '../../../toolkit/theme/color';
import type { SchemeColorRole } from '../../../toolkit/theme/colorRoles';
import type { Theme } from '../../../toolkit/theme/Theme';
import { textStyle } from '../../../toolkit/theme/textStyle';
import { PageLink } from '../../kit/PageLink';
import type { ThemeViewProps } from '../../kit/ThemePanel';
import './ColorSchemePresentation.css';

const schemes = [
  ['light', 'Light ColorScheme'],
  ['dark', 'Dark ColorScheme'],
] as const;

export const ColorSchemePresentation = observer(function ColorSchemePresentation({ store }: ThemeViewProps) {
  return (
    <div className="m3-demo-screen">
      <div className="color-schemes">
        <p style={textStyle('bodyMedium')}>
          This color presentation shows colors from Corvane light and dark ColorScheme. To create color schemes based on
          a platform’s implementation of dynamic color, use the <PageLink to="material-color-utilities" /> package.
        </p>
        {schemes.map(([side, title]) => (
          <section key={side}>
            <h2 style={textStyle('titleMedium')}>{title}</h2>
            <MaterialDemoColorPalettes colors={store.theme(side).colors} />
          </section>
        ))}
      </div>
    </div>
  );
});

/** Puts each role before the role for text on it. */
const inPairs = (...roles: SchemeColorRole[]) => roles.flatMap((role) => [role, contrastingRole[role]]);
const palettes = [
  ...mainRoles.map((role) => inPairs(role, `${role}Container`)),
  inPairs('background'),
  inPairs('surface', 'surfaceVariant'),
  ['outline', 'shadow', ...inPairs('inverseSurface'), 'inversePrimary'],
] satisfies SchemeColorRole[][];

/** The text colours on roles that have no contrasting role. `plain` stands for black or white. */
const inks: Partial<Record<SchemeColorRole, SchemeColorRole | 'plain'>> = {
  outline: 'plain',
  shadow: 'plain',
  inversePrimary: 'primary',
};

const MaterialDemoColorPalettes = ({ colors }: Pick<Theme, 'colors'>) =>
  palettes.map((roles) => (
    <Card key={roles[0]}>
      {roles.map((role) => {
        const ink = inks[role] ?? contrastingRole[role];
        const color = ink === 'plain' ? (isLight(colors[role]) ? 'black' : 'white') : cssColor(colors[ink]);
        return (
          <p key={role} style={{ background: cssColor(colors[role]), color }}>
            {role}
          </p>
        );
      })}
    </Card>
  ));
