import { observable, runInAction } from 'mobx';
import { type Glyph, glyphAt } from './glyph';
import { type IconName, readIconNames } from './iconNames';

export interface CatalogueIcon {
  /** The name under which a design stores the icon. */
  name: string;
  /** The text in which a search looks for the icon. */
  label: string;
  glyph: Glyph;
}

interface IconFamilySource {
  /** The part of stored icon names before the dot. */
  prefix: string;
  title: string;
  /**
   * Icons that show the family's style. Take them from one or two fonts, since a browser fetches each of these as a
   * whole.
   */
  examples: readonly string[];
  names: () => Promise<{ default: string }>;
  fonts: () => Promise<unknown>;
  readNames?: (text: string) => IconName[];
  wordSeparator?: string;
}

const listOf = (icons: readonly CatalogueIcon[]) => ({
  icons,
  byName: new Map(icons.map((icon) => [icon.name, icon])),
});

/**
 * The icons of one published set. Its list is fetched when the first icon is asked for; observers redraw when it
 * arrives.
 */
export class IconFamily {
  private readonly list = observable.box(listOf([]), { deep: false });
  private loading?: Promise<boolean>;

  constructor(private readonly source: IconFamilySource) {}

  get title() {
    return this.source.title;
  }

  /** The family's icons in the order of the icon picker. */
  get icons() {
    return this.loaded.icons;
  }

  get examples() {
    return this.source.examples.flatMap((identifier) => this.find(`${this.source.prefix}.${identifier}`) ?? []);
  }

  has(name: string) {
    return name.startsWith(`${this.source.prefix}.`);
  }

  find(name: string) {
    return this.loaded.byName.get(name);
  }

  search(text: string) {
    const wanted = text.toLowerCase().replaceAll(' ', this.wordSeparator);
    return this.icons.filter(({ label }) => label.includes(wanted));
  }

  /** Resolves to false if the list of icons couldn't be fetched. */
  load(): Promise<boolean> {
    this.loading ??= this.fetch().then(
      () => true,
      () => {
        // The next view that draws one of these icons tries again to fetch the list.
        this.loading = undefined;
        return false;
      },
    );
    return this.loading;
  }

  private async fetch() {
    const { prefix, title, names, fonts, readNames = readIconNames } = this.source;
    const [{ default: text }] = await Promise.all([names(), fonts()]);
    const icons = readNames(text).map(({ identifier, mirrored }, index) => ({
      name: `${prefix}.${identifier}`,
      label: identifier.toLowerCase().replaceAll('_', this.wordSeparator),
      glyph: glyphAt(index, title, mirrored),
    }));
    runInAction(() => this.list.set(listOf(icons)));
  }

  private get loaded() {
    this.load();
    return this.list.get();
  }

  private get wordSeparator() {
    return this.source.wordSeparator ?? '_';
  }
}
