import { observer } from 'mobx-react-lite';
import { createContext, isValidElement, type ReactNode, useContext, type WheelEvent } from 'react';
import { useMediaQuery, wideWindow } from '../toolkit/layouts/useMediaQuery';
import { WidestStrip } from '../toolkit/layouts/useNearColumns';
import { editedBrightness, useEditing } from '../toolkit/navigation/edited';
import { Page, type PageProps } from '../toolkit/navigation/Page';
import { PlaceContext, useIsBeside, useWholeWindow } from '../toolkit/navigation/useViews';
import type { Brightness } from '../toolkit/theme/Theme';
import { ThemeScope, useThemeSource } from '../toolkit/theme/ThemeScope';
import './PreviewedPage.css';

export interface PreviewedPageProps
  extends Pick<PageProps, 'title' | 'subtitle' | 'label' | 'actions' | 'floatingButton' | 'bottomBar' | 'sideTitle'> {
  /** What is changed, as the app shows it. */
  preview: ReactNode;
  /** The piece of the app that the rows change. Without it they change all of the preview. */
  subject?: object;
  /** Shows this theme, where the rows change what only that one has. */
  brightness?: Brightness;
  /** Leads the rows; where there are none beside it, the preview. */
  note?: ReactNode;
  /** What changes it. */
  children?: ReactNode;
}

/** Which kind of preview the phone beside these rows shows. */
export const PhoneContext = createContext<unknown>(null);

const kindOf = (preview: ReactNode) => isValidElement(preview) && preview.type;

/** Whether the phone beside a row already shows the preview of a page that opens from there. */
export function useIsOnPhone() {
  const shown = useContext(PhoneContext);
  return (preview: ReactNode) => kindOf(preview) === shown;
}

/**
 * Keeps in view what is changed. In a wide window a phone stands beside the rows, and stays there while pages open from
 * them: one with a subject leaves its own preview out, since the phone shows the subject. Elsewhere the preview stands
 * above the rows.
 */
export const PreviewedPage = observer(function PreviewedPage(props: PreviewedPageProps) {
  const { preview, subject, brightness, note, actions, children, ...page } = props;
  const isWide = useMediaQuery(wideWindow);
  const isBeside = useIsBeside();
  // Where rows are on their way, the phone stands already where it will be.
  const hasSide = children !== undefined && (isWide || Boolean(children));
  useEditing(subject ?? null);
  useEditing(brightness ?? null);
  // What has a phone of its own needs all the window.
  useWholeWindow(!subject);
  return (
    <Page
      {...page}
      actions={actions && <PlaceContext value="instead">{actions}</PlaceContext>}
      side={
        hasSide && (
          <div className="previewed-page-rows">
            {isWide && note}
            <PhoneContext value={kindOf(preview)}>{children}</PhoneContext>
          </div>
        )
      }
    >
      {!isBeside && (
        <div className="previewed-page" onWheel={scrollPhone}>
          {!isWide && note}
          <Phone brightness={brightness ?? (isWide ? editedBrightness() : undefined)}>{preview}</Phone>
        </div>
      )}
    </Page>
  );
});

/** The wheel also moves what is on the phone when the mouse rests beside it. */
function scrollPhone({ currentTarget, target, deltaY, ctrlKey }: WheelEvent<HTMLElement>) {
  const phone = currentTarget.querySelector('.previewed-page-phone')!;
  if (ctrlKey || phone.contains(target as Node)) return;
  // The pages of an app that runs on it scroll by themselves.
  const page = [...phone.querySelectorAll('.page-body')].at(-1);
  (page ?? phone).scrollBy(0, deltaY);
}

/** As its style sheet has it, in a wide window. */
const PHONE_WIDTH = 400;

const Phone = observer(function Phone({ brightness, children }: { brightness?: Brightness; children: ReactNode }) {
  const around = useThemeSource();
  const isWide = useMediaQuery(wideWindow);
  return (
    <ThemeScope isPreview theme={brightness ? around.themes.theme(brightness) : around}>
      <div className="previewed-page-phone">
        <WidestStrip value={isWide ? PHONE_WIDTH : Infinity}>
          <PlaceContext value="instead">{children}</PlaceContext>
        </WidestStrip>
      </div>
    </ThemeScope>
  );
});
