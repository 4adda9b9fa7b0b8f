import * as choices from '../../theming/enumerations';
import type { Setting } from '../../theming/settings';
import {
  color,
  type Field,
  integer,
  memberOf,
  named,
  nullable,
  number,
  onlyIfTrue,
  onUnlessFalse,
  text,
} from '../fields';
import { jsonText } from '../json';
import { typeWords } from '../typeWords';

const typeWordOf = new Map<readonly string[], string | null>([
  [choices.surfaceBlendModes, null],
  [choices.appBarStyles, typeWords.appBarStyle],
  [choices.tabBarStyles, typeWords.tabBarStyle],
  [choices.inputBorderTypes, typeWords.inputBorderType],
  [choices.sliderIndicatorShapes, typeWords.sliderIndicatorShape],
  [choices.valueIndicatorVisibilities, typeWords.valueIndicatorVisibility],
  [choices.tabIndicatorSizes, typeWords.tabIndicatorSize],
  [choices.navBarLabelBehaviors, typeWords.navBarLabelBehavior],
  [choices.railLabelTypes, typeWords.railLabelType],
  [choices.adaptivePlatformChoices, typeWords.adaptivePlatformChoice],
]);

const schemeColorRole = named<string, null>(
  typeWords.schemeColorRole,
  {
    ...Object.fromEntries(choices.schemeColorRoles.map((role) => [role, role])),
    primaryVariant: 'primaryContainer',
    secondaryVariant: 'secondaryContainer',
  },
  null,
);

function fieldOfKind({ kind, members }: Setting<unknown>, missing: unknown): Field<unknown> {
  switch (kind) {
    case 'flag':
      return missing ? onUnlessFalse : onlyIfTrue;
    case 'integer':
      return integer(missing as number);
    case 'real':
      return number(missing as number);
    case 'color':
      return color(missing as number);
    case 'text':
      return text(missing as string);
    case 'member':
      if (members === choices.schemeColorRoles) return schemeColorRole;
      return memberOf(typeWordOf.get(members!) ?? null, members!, missing as string);
  }
}

export interface StoredForm {
  /** The value of a missing key, if that isn't the setting's default. */
  missing?: unknown;
  /** Stores "nothing chosen" as null, even for a choice, which otherwise stores the text "null". */
  unset?: null;
  asText?: boolean;
}

export function settingField(setting: Setting<unknown>, { missing = setting.default, unset, asText }: StoredForm) {
  const plain = fieldOfKind(setting, missing);
  const field: Field<unknown> = asText ? { ...plain, write: (kept) => jsonText(plain.write(kept) ?? null) } : plain;
  if (!setting.nullable) return field;
  const asWord = asText || setting.kind === 'member';
  const nothing = unset === undefined && asWord ? 'null' : null;
  return {
    ...nullable(field),
    read: (stored: unknown) => (stored === null || stored === 'null' ? null : field.read(stored)),
    write: (kept: unknown) => (kept === null ? nothing : field.write(kept)),
  };
}
