import { observable, runInAction } from 'mobx';
import { type Glyph, glyphAt } from './glyph';
import { type IconName, readIconNames } from './iconNames';

export interface CatalogueIcon {
  /** The name under which a design stores the icon. */
  name: string;
  /** What a search looks at. */
  label: string;
  glyph: Glyph;
}

interface IconFamilySource {
  /** What stored names begin with, up to the dot. */
  prefix: string;
  title: string;
  /** A few that show the style of all; out of one or two fonts, since a browser fetches them for these. */
  examples: readonly string[];
  names: () => Promise<{ default: string }>;
  fonts: () => Promise<unknown>;
  readNames?: (text: string) => IconName[];
  /** What stands between two words of a label. */
  wordSeparator?: string;
}

const listOf = (icons: readonly CatalogueIcon[]) => ({
  icons,
  byName: new Map(icons.map((icon) => [icon.name, icon])),
});

/**
 * The icons of one published set. Their list is fetched when one of them is first asked for; until then the family is
 * empty, and an observer redraws when it has arrived.
 */
export class IconFamily {
  private readonly list = observable.box(listOf([]), { deep: false });
  private loading?: Promise<boolean>;

  constructor(private readonly source: IconFamilySource) {}

  get title() {
    return this.source.title;
  }

  /** In the order in which a picker shows them. */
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

  /** False when they couldn't be fetched. */
  load(): Promise<boolean> {
    this.loading ??= this.fetch().then(
      () => true,
      () => {
        // Offline: whoever draws one of these icons next asks again.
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
