import { makeAutoObservable, observable } from 'mobx';
import type { SampleProduct } from './sampleProducts';

export interface SampleCartLine {
  product: SampleProduct;
}

export class SampleCart {
  readonly entries = observable.array<SampleCartLine>([], { deep: false });

  constructor() {
    makeAutoObservable(this);
  }

  /** In dollars. */
  get total(): number {
    return this.entries.reduce((sum, { product }) => sum + product.price, 0);
  }

  add(product: SampleProduct): void {
    this.entries.push({ product });
  }

  remove(entry: SampleCartLine): void {
    this.entries.remove(entry);
  }
}

/** All devices that show the shop have one cart, which stays full until the editor is closed. */
export const sampleCart = new SampleCart();
