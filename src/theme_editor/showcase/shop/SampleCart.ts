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

  /** In dollars. */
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

/** All devices that show the shop have one cart, which stays full until the editor is closed. */
export const sampleCart = new SampleCart();
