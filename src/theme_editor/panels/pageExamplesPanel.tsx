import { type ComponentType, Fragment } from 'react';
import { editorIcon } from '../../catalogues/icons/editorIcons';
import { Divider } from '../../toolkit/controls/Divider';
import { IconView } from '../../toolkit/controls/IconView';
import { ListTile } from '../../toolkit/controls/ListTile';
import { useViews } from '../../toolkit/navigation/useViews';
import { OpensApp } from '../../toolkit/theme/AsInApp';
import type { ThemePanel, ThemeViewProps } from '../kit/ThemePanel';
import { SplashDemoFullScreenPage, SplashDemoPage } from '../showcase/examples/SplashPage';
import { SubpageDemoPage } from '../showcase/examples/SubpageDemoPage';

interface PageExample {
  title: string;
  about: string;
  Page: ComponentType<ThemeViewProps>;
}

const examples: readonly PageExample[] = [
  {
    title: 'Example sub page with all widgets',
    about:
      'Uses active ColorScheme and Theme. Widgets are presented on Scaffold with its themed background color, they are not in Cards like in this app.',
    Page: SubpageDemoPage,
  },
  {
    title: 'Splash page demo 1a',
    about: 'No scrim and normal status icons\nThe system navigation bar is themed without an app bar',
    Page: () => <SplashDemoPage areIconsInverted={false} />,
  },
  {
    title: 'Splash page demo 1b',
    about:
      'No scrim and inverted status icons\nThe system navigation bar is themed without an app bar, with inverted icons',
    Page: () => <SplashDemoPage areIconsInverted />,
  },
  {
    title: 'Splash page demo 2',
    about: 'No status icons or navigation bar\nThe page has the whole screen',
    Page: SplashDemoFullScreenPage,
  },
];

function PageExamples({ store }: ThemeViewProps) {
  const { open } = useViews();
  return examples.map(({ title, about, Page }, index) => (
    <Fragment key={title}>
      {index > 0 && <Divider />}
      <ListTile
        title={title}
        subtitle={about}
        trailing={<IconView icon={editorIcon('arrow_forward_ios')} />}
        onPress={() => open(<Page store={store} />, 'over')}
      />
    </Fragment>
  ));
}

export const pageExamplesPanel: ThemePanel = [
  {
    control: 'view',
    view: (props) => (
      <OpensApp>
        <PageExamples {...props} />
      </OpensApp>
    ),
  },
];
