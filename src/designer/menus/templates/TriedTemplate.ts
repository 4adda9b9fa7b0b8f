import { makeObservable, observable, runInAction } from 'mobx';
import type { Color } from '../../../model/color';
import type { MenuTemplate } from '../../../model/templates';
import { colorIconsAlike, itemsOf } from '../icons/allIcons';

/**
 * A ready-made menu with the owner's changes, which last until the list of templates is closed. The shop's own menu
 * stays as it is.
 */
export class TriedTemplate {
  /** The primary colour for the theme of the menu that takes over the template; null keeps the theme as it is. */
  primaryColor: Color | null = null;
  hasIcons = true;
  private readonly icons: ReadonlyMap<object, string>;

  constructor(readonly template: MenuTemplate) {
    this.icons = new Map(itemsOf(template.menuGroup).map((item) => [item, item.leading]));
    makeObservable(this, { hasIcons: observable });
  }

  showIcons(hasIcons: boolean) {
    runInAction(() => {
      this.hasIcons = hasIcons;
      for (const item of itemsOf(this.template.menuGroup)) item.leading = hasIcons ? this.icons.get(item)! : '';
    });
  }

  colorAlike() {
    this.primaryColor = colorIconsAlike(this.template.menuGroup);
  }
}
