import type { ReactNode } from 'react';
import type { Design } from '../../model/documents/Design';

/** For observers: what a row says of the documents behind it, and first whether the app lacks something of them. */
export const detailOfSaved = (
  design: Design,
  kinds: readonly { option: string; entryOption?: string }[],
  detail?: ReactNode,
): ReactNode =>
  kinds.some((kind) => design.hasChangesWithin(kind)) ? (
    <>
      <strong>Not saved yet. </strong>
      {detail}
    </>
  ) : (
    detail
  );
