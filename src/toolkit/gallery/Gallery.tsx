import { type ComponentType, useEffect, useState } from 'react';
import { baselineTheme } from '../theme/baselineTheme';
import type { Theme } from '../theme/Theme';
import { ThemeScope } from '../theme/ThemeScope';
import './Gallery.css';

const baselineThemes = {
  light3: baselineTheme('light', true),
  dark3: baselineTheme('dark', true),
  light2: baselineTheme('light', false),
  dark2: baselineTheme('dark', false),
};

/** Each file in `sections/` becomes a section of the gallery, with the file's name and its default export. */
const files = import.meta.glob<ComponentType>('./sections/*.tsx', { eager: true, import: 'default' });
const sections = Object.entries(files).map(([path, Section]) => ({
  name: path.slice('./sections/'.length, -'.tsx'.length),
  Section,
}));

/** Theme values by component, which a test sends in a `change-theme` event to replace those of the baseline theme. */
export type ThemeChange = Partial<Record<keyof Theme['components'], object>>;

function withChange(theme: Theme, change: ThemeChange): Theme {
  const components = Object.entries(theme.components).map(([name, values]) => [
    name,
    { ...values, ...change[name as keyof ThemeChange] },
  ]);
  return { ...theme, components: Object.fromEntries(components) };
}

/** Shows all components in four themes. `?section=buttons&scope=dark3` shows only one section in one theme. */
export function Gallery({ address }: { address: URLSearchParams }) {
  const section = address.get('section');
  const scope = address.get('scope');
  const [change, setChange] = useState<ThemeChange>({});
  useEffect(() => {
    const follow = (event: Event) => setChange((event as CustomEvent<ThemeChange>).detail);
    addEventListener('change-theme', follow);
    return () => removeEventListener('change-theme', follow);
  }, []);
  return (
    <main className="gallery">
      {Object.entries(baselineThemes)
        .filter(([name]) => !scope || name === scope)
        .map(([name, theme]) => (
          <ThemeScope key={name} theme={withChange(theme, change)}>
            <div className="gallery-scope" data-scope={name}>
              {sections
                .filter(({ name }) => !section || name === section)
                .map(({ name, Section }) => (
                  <section key={name} aria-label={name}>
                    <h2>{name}</h2>
                    <Section />
                  </section>
                ))}
            </div>
          </ThemeScope>
        ))}
    </main>
  );
}
