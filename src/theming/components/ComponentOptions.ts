import type { ComponentName, componentValues } from '../../toolkit/theme/componentValues';
import type { ComponentColor } from '../engineColors';
import type { Option } from '../option';

type ValueOf<Of> = Of extends { kind: 'color' }
  ? ComponentColor | number
  : Of extends { kind: 'choice'; names: readonly (infer Name)[] }
    ? Name
    : Of extends { kind: 'flag' }
      ? boolean
      : number;
export type ComponentOptions = {
  [Component in ComponentName]?: {
    [Name in keyof (typeof componentValues)[Component]]?: Option<ValueOf<(typeof componentValues)[Component][Name]>>;
  };
};
