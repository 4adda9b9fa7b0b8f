/** An entry of a list to choose from: what the owner sees, and what it stands for. */
export interface CatalogueEntry<Value = string> {
  readonly key: string;
  readonly value: Value;
}

/** An entry whose value is a text that designs hold. */
export type OptionChoice = CatalogueEntry;
