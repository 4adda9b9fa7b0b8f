import type { ComponentType } from 'react';
import { baselineTheme } from '../theme/baselineTheme';
import { ThemeScope } from '../theme/ThemeScope';
import './Gallery.css';

const themes = {
  light3: baselineTheme('light', true),
  dark3: baselineTheme('dark', true),
  light2: baselineTheme('light', false),
  dark2: baselineTheme('dark', false),
};

/** Each file in `sections/` is a section, named after it; its default export shows the components. */
const files = import.meta.glob<ComponentType>('./sections/*.tsx', { eager: true, import: 'default' });
const sections = Object.entries(files).map(([path, Section]) => ({
  name: path.slice('./sections/'.length, -'.tsx'.length),
  Section,
}));

/** All components in all four looks. `?section=buttons&scope=dark3` shows one section, one look, or one of one. */
export function Gallery({ address }: { address: URLSearchParams }) {
  const section = address.get('section');
  const scope = address.get('scope');
  return (
    <main className="gallery">
      {Object.entries(themes)
        .filter(([name]) => !scope || name === scope)
        .map(([name, theme]) => (
          <ThemeScope key={name} theme={theme}>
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
