import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconView } from '../../../toolkit/controls/IconView';
import { textStyle } from '../../../toolkit/theme/textStyle';
import './IllustrationsIntro.css';
import { RandomSvgSwitcher } from './RandomSvgSwitcher';

export const IllustrationsDemoHeader = () => (
  <header className="illustrations-header">
    <IconView icon={editorIcon('local_florist_outlined')} size={35} />
    <h2 style={textStyle('headlineMedium')}>Undraw Images</h2>
  </header>
);

const samples = [
  'assets/images/Healthy options.svg',
  'assets/images/Opened tabs.svg',
  'assets/images/Setup wizard.svg',
  'assets/images/Open source.svg',
  'assets/images/Set preferences.svg',
] as const;

export const IllustrationsDemoExplanation = () => (
  <div className="illustrations-explanation" style={textStyle('bodyLarge')}>
    <div>
      <div>
        <p>This demo shows Undraw SVG images in a grid and then randomly animates in a new one.</p>
        <p>
          Each image has its own random wait before it switches and also a random switch animation time. Each time the
          screen is built, every image box gets a new random colored border, with good contrast in light theme mode and
          a less saturated version of same color in dark mode.
        </p>
      </div>
      <div className="illustrations-sample">
        <RandomSvgSwitcher assets={samples} wait={5000} switchTime={400} color="var(--primary)" padding={20} />
      </div>
      <p>
        Each image is colored dynamically to match the color of its border. This is done by changing a color text string
        in the image SVG file. The demo is mostly a stress test of the toolkit that draws the app, above all in a
        browser. We could make the grid of switching images infinite, but this demo stops at 1000 images in the grid.
      </p>
    </div>
  </div>
);
