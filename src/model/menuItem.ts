import { boolean, color, leftOutWhen, list, nullable, number, optional, orBlank, text } from './fields';
import { type RecordOf, record } from './record';
import { legacyTextStyle } from './textStyles';

const white = 0xffffffff;
const deepOrange = 0xffff5722;

export const iconStyle = record('IconStyle', {
  color: color(white),
  backgroundColor: color(deepOrange),
  borderRadius: number(0),
  elevation: number(0),
  style: optional(text()),
});
export interface IconStyle extends RecordOf<typeof iconStyle> {}

export const buttonStyleSettings = record('ButtonStyleSettings', {
  foregroundColor: color(white),
  backgroundColor: color(deepOrange),
  shadowColor: color(white),
  surfaceTintColor: color(deepOrange),
  borderRadius: number(0),
  padding: number(10),
  elevation: number(0),
  style: optional(text()),
});
export interface ButtonStyleSettings extends RecordOf<typeof buttonStyleSettings> {}

/** An entry of a menu, a child of a block, a page's action or a floating button. It leads to `linkType` and `linkId`. */
export const menuItem = record('MenuItem', {
  title: text(),
  description: text(),
  linkId: text(),
  linkType: text(),
  image: text(),
  parent: nullable(text()),
  storeType: optional(text()),
  leading: text(),
  trailing: text(),
  iconStyle: optional(iconStyle),
  textStyle: orBlank(optional(legacyTextStyle)),
  buttonStyle: leftOutWhen(null, orBlank(optional(buttonStyleSettings))),
});
export interface MenuItem extends RecordOf<typeof menuItem> {}

export const newMenuItem = (values: Parameters<typeof menuItem.make>[0] = {}): MenuItem =>
  menuItem.make({ title: 'New', linkId: '0', parent: null, ...values });

/** A titled list of menu items; `type` says how the list is drawn. */
export const menuGroup = record('MenuGroup', {
  type: optional(text()),
  showTitle: boolean(true),
  subTitle: optional(text()),
  title: text(),
  menuItems: list(menuItem),
});
export interface MenuGroup extends RecordOf<typeof menuGroup> {}
