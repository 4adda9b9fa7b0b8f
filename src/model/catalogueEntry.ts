/** An entry of a list to choose from. The owner sees `key`; `value` is what the choice stands for. */
export interface CatalogueEntry<Value = string> {
  readonly key: string;
  readonly value: Value;
}

export type OptionChoice = CatalogueEntry;
