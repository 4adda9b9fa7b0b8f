import { type ReactNode, useState } from 'react';
import { Divider } from '../../controls/Divider';
import { SwitchTile } from '../../controls/SwitchTile';
import { NavigationRail } from '../../navigation/NavigationRail';
import { AsInEditor } from '../../theme/AsInEditor';
import { SampleHeading } from '../SampleHeading';
import type { WithHeading } from '../Samples';
import './NavigationRailShowcase.css';
import { logout, sampleDestinations } from './sampleDestinations';

const destinations = [...sampleDestinations('5'), logout];

interface NavigationRailShowcaseProps extends WithHeading {
  /** The minimum height in pixels. */
  height?: number;
  /** Content beside the rail. */
  children?: ReactNode;
}

export function NavigationRailShowcase({ height, showHeading, children }: NavigationRailShowcaseProps) {
  const [selected, onSelect] = useState(0);
  const [isExtended, setExtended] = useState(false);
  return (
    <div className="navigation-rail-showcase">
      {showHeading && (
        <SampleHeading title="NavigationRail">
          The toolkit draws it on the surface color, the theming engine’s component themes on the background color.
        </SampleHeading>
      )}
      <Divider height={1} />
      <div className="around-navigation-rail" style={{ minHeight: height }}>
        <NavigationRail {...{ destinations, selected, onSelect, isExtended }} extendedWidth={150} />
        <AsInEditor>
          <SwitchTile
            title="Expand and collapse"
            subtitle={
              <>
                {'ON to expand  OFF to collapse'}
                <br />
                Only used for local control of Rail presentation.
              </>
            }
            isSelected={isExtended}
            onChange={setExtended}
          />
        </AsInEditor>
        <div className="beside-navigation-rail">{children}</div>
      </div>
    </div>
  );
}
