import { useLook } from '../toolkit/theme/useLook';
import './PanelRows.css';

/** Explains the light phone in a dark editor. Place it above colours that the app has in its light theme only. */
export const lightColorsRow = { control: 'custom', draw: () => <LightColorsNote /> } as const;

const LightColorsNote = () =>
  useLook().brightness === 'dark' && <p className="panel-note">These are the colors of the light app.</p>;
