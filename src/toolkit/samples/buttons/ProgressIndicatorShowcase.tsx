import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../controls/IconButton';
import { ProgressBar } from '../../controls/ProgressBar';
import { ProgressCircle } from '../../controls/ProgressCircle';
import { Samples } from '../Samples';

interface ProgressIndicatorShowcaseProps {
  /** The progress, from 0 to 1, that both indicators show until "Play" is pressed. */
  rest?: number;
  /** Lets the progress bar fill all the space beside the circle. */
  isWide?: boolean;
}

export function ProgressIndicatorShowcase({ rest = 0.75, isWide }: ProgressIndicatorShowcaseProps) {
  const [isRunning, setRunning] = useState(false);
  const value = isRunning ? undefined : rest;
  return (
    <Samples gap="16px">
      <IconButton
        label={isRunning ? 'Pause' : 'Play'}
        icon={editorIcon('play_arrow')}
        selectedIcon={editorIcon('pause')}
        isSelected={isRunning}
        onPress={() => setRunning(!isRunning)}
      />
      <ProgressCircle size={50} value={value} />
      <span style={isWide ? { flex: 1, marginInlineEnd: 16 } : { flex: 1, maxWidth: 200 }}>
        <ProgressBar value={value} />
      </span>
    </Samples>
  );
}
