/** An entry of an option list: what the owner sees, and what the design holds. */
export interface CatalogueEntry<Value = string> {
  readonly key: string;
  readonly value: Value;
}

/** An entry whose value is stored as it is. */
export type OptionChoice = CatalogueEntry;

export const optionChoice = <const Value>(key: string, value: Value): CatalogueEntry<Value> => ({ key, value });
