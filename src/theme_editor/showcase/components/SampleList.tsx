import type { ComponentType } from 'react';
import { Divider } from '../../../toolkit/controls/Divider';
import '../../kit/SkippedUnseen.css';
import './SampleList.css';

/** What each sample is told where all of them are listed. It takes what it knows. */
const flags = { showHeading: true, showTitle: true, withExplanation: true, height: 400 };

/** A sample, or the room between two of them in pixels. */
export type SampleListItem = ComponentType<typeof flags> | number;

export const Line = () => <Divider />;
export const ThinLine = () => <Divider height={1} />;

/** Samples below each other. */
export const SampleList = ({ samples }: { samples: readonly SampleListItem[] }) => (
  <div className="sample-list skipped-unseen">
    {samples.map((Sample, index) =>
      typeof Sample === 'number' ? <div key={index} style={{ height: Sample }} /> : <Sample key={index} {...flags} />,
    )}
  </div>
);
