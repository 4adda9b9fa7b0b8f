import { useState } from 'react';
import { editorIcon } from '../../../catalogues/icons/editorIcons';
import { IconButton } from '../../controls/IconButton';
import { ProgressBar } from '../../controls/ProgressBar';
import { ProgressCircle } from '../../controls/ProgressCircle';
import { Samples } from '../Samples';

export function ProgressIndicatorShowcase() {
  const [isRunning, setRunning] = useState(false);
  const value = isRunning ? undefined : 0.75;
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
      <span style={{ width: 200 }}>
        <ProgressBar value={value} />
      </span>
    </Samples>
  );
}
