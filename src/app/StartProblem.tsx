import { useEffect } from 'react';
import { editorIcon } from '../catalogues/icons/editorIcons';
import { Notice } from '../toolkit/content/Notice';
import { Button } from '../toolkit/controls/Button';
import { baselineTheme } from '../toolkit/theme/baselineTheme';
import { ThemeScope } from '../toolkit/theme/ThemeScope';

/** Stands in place of the application where its host can't be asked. */
export function StartProblem({ text }: { text: string }) {
  // The link with the access key may be opened right here. It differs behind `#` only, so the browser loads nothing.
  useEffect(() => {
    const startAnew = () => location.reload();
    addEventListener('hashchange', startAnew);
    return () => removeEventListener('hashchange', startAnew);
  }, []);
  return (
    <ThemeScope theme={baselineTheme(matchMedia('(prefers-color-scheme: dark)').matches ? 'dark' : 'light', true)}>
      <Notice
        icon={editorIcon('link_off')}
        title="The application can’t start"
        action={
          <Button kind="tonal" onPress={() => location.reload()}>
            Try again
          </Button>
        }
      >
        {text}
      </Notice>
    </ThemeScope>
  );
}
