import { makeObservable, observableRef, runInAction } from 'mobx';

/** Code in a file of its own, for what isn't seen at once. */
export class LazyCode<Code> {
  /** Null until it has come. Whoever observes it is drawn when it is there. */
  code: Code | null = null;
  private underWay?: Promise<void>;

  constructor(private readonly fetch: () => Promise<Code>) {
    makeObservable(this, { code: observableRef });
  }

  /** When it rejects, the next call asks again. */
  load(): Promise<void> {
    this.underWay ??= this.fetch().then(
      (code) =>
        runInAction(() => {
          this.code = code;
        }),
      (problem) => {
        this.underWay = undefined;
        throw problem;
      },
    );
    return this.underWay;
  }
}
