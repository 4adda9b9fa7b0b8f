import { memberOf } from './fields';
import { typeWords } from './typeWords';

export const brightness = memberOf(typeWords.brightness, ['light', 'dark']);
