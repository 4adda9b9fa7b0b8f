import type { ComponentType } from 'react';
import { Divider } from '../../../toolkit/controls/Divider';
import { RenderWhenVisible } from '../../kit/RenderWhenVisible';
import './SampleList.css';

/** The props that a list gives to each of its samples. Samples ignore those that they don't know. */
const flags = { showHeading: true, showTitle: true, withExplanation: true, height: 400 };

/** A sample component, or a gap in pixels. */
export type SampleListItem = ComponentType<typeof flags> | number;

export const Line = () => <Divider />;
export const ThinLine = () => <Divider height={1} />;

export const SampleList = ({ samples }: { samples: readonly SampleListItem[] }) => (
  <RenderWhenVisible subject={samples} className="sample-list">
    {samples.map((Sample, index) =>
      typeof Sample === 'number' ? <div key={index} style={{ height: Sample }} /> : <Sample key={index} {...flags} />,
    )}
  </RenderWhenVisible>
);
