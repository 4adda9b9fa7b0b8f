import type { ReactNode } from 'react';
import type { Design } from '../../model/documents/Design';

/**
 * A row's second line, led by "Not saved yet" while a document behind the row has changes. Call this in an observer.
 */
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
