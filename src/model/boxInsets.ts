import { number, orBlank } from './fields';
import { type RecordOf, record } from './record';

export const boxInsets = record('BoxInsets', {
  left: orBlank(number(0)),
  top: orBlank(number(0)),
  right: orBlank(number(0)),
  bottom: orBlank(number(0)),
});
export interface BoxInsets extends RecordOf<typeof boxInsets> {}
