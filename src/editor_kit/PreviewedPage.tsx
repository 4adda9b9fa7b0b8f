import { observer } from 'mobx-react-lite';
import {
  createContext,
  isValidElement,
  type ReactNode,
  type RefObject,
  useContext,
  useLayoutEffect,
  useRef,
  type WheelEvent,
} from 'react';
import { useMediaQuery, wideWindow } from '../toolkit/layouts/useMediaQuery';
import { MaxStripWidthContext } from '../toolkit/layouts/useNearColumns';
import { editedBrightness, useEditing } from '../toolkit/navigation/edited';
import { Page, type PageProps } from '../toolkit/navigation/Page';
import { PlaceContext, useIsBeside, useWholeWindow } from '../toolkit/navigation/useViews';
import type { Brightness } from '../toolkit/theme/Theme';
import { ThemeScope, useThemeSource } from '../toolkit/theme/ThemeScope';
import './PreviewedPage.css';

export interface PreviewedPageProps
  extends Pick<PageProps, 'title' | 'subtitle' | 'label' | 'actions' | 'floatingButton' | 'bottomBar' | 'sideTitle'> {
  preview: ReactNode;
  /** The record in the preview that the rows change. Without it, they change the whole preview. */
  subject?: object;
  /** The theme that the rows change, if it's only the light or only the dark one. */
  brightness?: Brightness;
  /** A note above the rows in a wide window, otherwise above the preview. */
  note?: ReactNode;
  children?: ReactNode;
}

/** The component type of the preview on the phone beside these rows. */
export const PhoneContext = createContext<unknown>(null);

const kindOf = (preview: ReactNode) => isValidElement(preview) && preview.type;

/** Returns a function that tells whether the phone beside the rows already shows this kind of preview. */
export function useIsOnPhone() {
  const shown = useContext(PhoneContext);
  return (preview: ReactNode) => kindOf(preview) === shown;
}

/**
 * In a wide window, a phone with the preview stands beside the rows; otherwise it stands above them. Pages that open
 * from the rows use the same phone if they have a `subject`.
 */
export const PreviewedPage = observer(function PreviewedPage(props: PreviewedPageProps) {
  const { preview, subject, brightness, note, actions, children, ...page } = props;
  const isWide = useMediaQuery(wideWindow);
  const isBeside = useIsBeside();
  // While the rows load, the phone already stands at its final place.
  const hasSide = children !== undefined && (isWide || Boolean(children));
  useEditing(subject ?? null);
  useEditing(brightness ?? null);
  // Without a subject, the page shows a phone of its own, which needs the whole window.
  useWholeWindow(!subject);
  return (
    <Page
      {...page}
      actions={actions && <PlaceContext value="replace">{actions}</PlaceContext>}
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
          <Phone isWide={isWide} brightness={brightness ?? (isWide ? editedBrightness() : undefined)}>
            {preview}
          </Phone>
        </div>
      )}
    </Page>
  );
});

/** Scrolls the phone while the mouse wheel turns beside it. */
function scrollPhone({ currentTarget, target, deltaY, ctrlKey }: WheelEvent<HTMLElement>) {
  const phone = currentTarget.querySelector('.previewed-page-phone')!;
  if (ctrlKey || phone.contains(target as Node)) return;
  // In a running app, the open page scrolls instead of the phone.
  const page = [...phone.querySelectorAll('.page-body')].at(-1);
  (page ?? phone).scrollBy(0, deltaY);
}

/** The greatest width of `.previewed-page-phone`. */
const MAX_PHONE_WIDTH = 480;

interface PhoneScreenProps {
  /** Whether the app scrolls on the phone, as in a wide window, or with the page around it. */
  isWide: boolean;
  children: ReactNode;
}

const Phone = observer(function Phone({ brightness, ...screen }: PhoneScreenProps & { brightness?: Brightness }) {
  const around = useThemeSource();
  return (
    <ThemeScope isPreview theme={brightness ? around.themes.theme(brightness) : around}>
      <PhoneScreen {...screen} />
    </ThemeScope>
  );
});

function PhoneScreen({ isWide, children }: PhoneScreenProps) {
  const phone = useRef<HTMLDivElement>(null);
  useKeptPlace(phone, isWide);
  return (
    <div ref={phone} className="previewed-page-phone">
      <MaxStripWidthContext value={MAX_PHONE_WIDTH}>
        <PlaceContext value="replace">{children}</PlaceContext>
      </MaxStripWidthContext>
    </div>
  );
}

/** Keeps the same part of the app in view when the window gets wide or narrow and the app scrolls in another element. */
function useKeptPlace(place: RefObject<HTMLElement | null>, isWide: boolean) {
  const scrolled = useRef(0);
  useLayoutEffect(() => {
    const phone = place.current!;
    const scroller = isWide ? phone : phone.closest('.page-body')!;
    const topOf = (element: Element) => element.getBoundingClientRect().top;
    const position = () => (isWide ? phone.scrollTop : topOf(scroller) - topOf(phone));
    const follow = () => {
      // What no longer scrolls in a resized window reports 0.
      if (matchMedia(wideWindow).matches === isWide) scrolled.current = position();
    };
    const seen = scrolled.current;
    // WebKit reports the new width before its style sheets follow it.
    if (seen > 0) requestAnimationFrame(() => scroller.scrollBy(0, seen - position()));
    scroller.addEventListener('scroll', follow, { passive: true });
    return () => scroller.removeEventListener('scroll', follow);
  }, [place, isWide]);
}
