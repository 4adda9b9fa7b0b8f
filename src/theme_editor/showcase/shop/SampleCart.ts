import { makeAutoObservable, observable } from 'mobx';
import type { SampleProduct } from './sampleProducts';

export interface SampleCartLine {
  product: SampleProduct;
}

export class SampleCart {
  readonly lines = observable.array<SampleCartLine>([], { deep: false });

  constructor() {
    makeAutoObservable(this);
  }

  /** The sum of all prices, in dollars. */
  get total(): number {
    return this.lines.reduce((sum, { product }) => sum + product.price, 0);
  }

  add(product: SampleProduct): void {
    this.lines.push({ product });
  }

  remove(line: SampleCartLine): void {
    this.lines.remove(line);
  }
}

/** The cart of the demo shop. All simulated devices share it, and it stays full until the editor is closed. */
export const sampleCart = new SampleCart();
