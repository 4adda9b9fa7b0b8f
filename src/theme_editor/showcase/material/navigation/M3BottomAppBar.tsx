/*
 * Shows a bottom app bar as a sample, with a menu button, two icon buttons and a floating button
 * in a wrapper of its own for the style sheet. Only the menu button has behaviour attached here;
 * the others are there for their looks.
 */
import { editorIcon } from '../../../../catalogues/icons/editorIcons';
import { FloatingButton } from '../../../../toolkit/controls/FloatingButton';
import { IconButton } from '../../../../toolkit/controls/IconButton';
import { BottomAppBar } from '../../../../toolkit/navigation/BottomAppBar';
import { BarSamples } from '../../../../toolkit/samples/Samples';
import { M3DemoIconMenuAnchor } from '../selection/M3DemoIconMenuAnchor';
import './M3BottomAppBar.css';

export const M3BottomAppBar = () => (
  <BarSamples>
    <BottomAppBar>
      <M3DemoIconMenuAnchor />
      <IconButton label="Search" icon={editorIcon('search')} />
      <IconButton label="Favorite" icon={editorIcon('favorite')} />
      <div className="m3-bottom-app-bar-button">
        <FloatingButton label="Add" icon={editorIcon('add')} />
      </div>
    </BottomAppBar>
  </BarSamples>
);
