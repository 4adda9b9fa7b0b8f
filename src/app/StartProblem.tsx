import { editorIcon } from '../catalogues/icons/editorIcons';
import { Notice } from '../toolkit/content/Notice';
import { Button } from '../toolkit/controls/Button';
import { baselineTheme } from '../toolkit/theme/baselineTheme';
import { ThemeScope } from '../toolkit/theme/ThemeScope';

/** Stands in place of the application where its host can't be asked. */
export function StartProblem({ text }: { text: string }) {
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
