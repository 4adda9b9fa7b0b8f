import { makeObservable, observableRef, runInAction } from 'mobx';
import type { ComponentType } from 'react';
import type { Block } from '../../model/block';

export interface BlockPreviewProps {
  block: Block;
}

type Previews<Type extends string> = Record<Type, ComponentType<BlockPreviewProps>>;

/** Previews whose code comes together, with the first page that has one of these blocks. */
export class PreviewFamily<Type extends string> {
  /** Null until then. Whoever observes it is drawn when they are there. */
  previews: Previews<Type> | null = null;
  private underWay?: Promise<void>;

  constructor(private readonly fetch: () => Promise<Previews<Type>>) {
    makeObservable(this, { previews: observableRef });
  }

  /** When it rejects, the next call asks again. */
  load(): Promise<void> {
    this.underWay ??= this.fetch().then(
      (previews) =>
        runInAction(() => {
          this.previews = previews;
        }),
      (problem) => {
        this.underWay = undefined;
        throw problem;
      },
    );
    return this.underWay;
  }
}
