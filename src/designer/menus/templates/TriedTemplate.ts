import { makeObservable, observable, runInAction } from 'mobx';
import type { Color } from '../../../model/color';
import type { MenuTemplate } from '../../../model/templates';
import { colorIconsAlike, itemsOf } from '../icons/allIcons';

/** A ready-made menu as the owner restyles it, until its list is closed. Nothing of the shop's changes with it. */
export class TriedTemplate {
  /** What the theme of the menu gets that takes the template. */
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
