import { makeObservable, observableRef, runInAction } from 'mobx';

/** Loads a module on first use and keeps it. */
export class LazyCode<Code> {
  /** Null until the module is loaded. Observers render again when it arrives. */
  code: Code | null = null;
  private pending?: Promise<void>;

  constructor(private readonly fetch: () => Promise<Code>) {
    makeObservable(this, { code: observableRef });
  }

  /** After a failed download, the next call tries again. */
  load(): Promise<void> {
    this.pending ??= this.fetch().then(
      (code) =>
        runInAction(() => {
          this.code = code;
        }),
      (problem) => {
        this.pending = undefined;
        throw problem;
      },
    );
    return this.pending;
  }
}
