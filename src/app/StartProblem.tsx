import { editorIcon } from '../catalogues/icons/editorIcons';
import { Notice } from '../toolkit/content/Notice';
import { Button } from '../toolkit/controls/Button';
import { baselineTheme } from '../toolkit/theme/baselineTheme';
import { ThemeScope } from '../toolkit/theme/ThemeScope';

/** Shown when the application can't start, mostly because its host doesn't answer. */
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
