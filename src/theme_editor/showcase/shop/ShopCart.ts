import { makeAutoObservable, observable } from 'mobx';
import type { ShopProduct } from './shopProducts';

export interface ShopCartEntry {
  product: ShopProduct;
}

export class ShopCart {
  readonly entries = observable.array<ShopCartEntry>([], { deep: false });

  constructor() {
    makeAutoObservable(this);
  }

  /** In dollars. */
  get total(): number {
    return this.entries.reduce((sum, { product }) => sum + product.price, 0);
  }

  add(product: ShopProduct): void {
    this.entries.push({ product });
  }

  remove(entry: ShopCartEntry): void {
    this.entries.remove(entry);
  }
}

/** All devices that show the shop have one cart, which stays full until the editor is closed. */
export const shopCart = new ShopCart();
