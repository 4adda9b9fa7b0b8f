import type { AdaptivePlatformChoice, PreviewPlatform } from './enumerations';
import type { ThemeSettingValues } from './settings';

type Platforms = readonly PreviewPlatform[];
const all: Platforms = ['android', 'fuchsia', 'iOS', 'linux', 'macOS', 'windows'];
const apple: Platforms = ['iOS', 'macOS'];
const desktop: Platforms = ['linux', 'macOS', 'windows'];
const iOSAndDesktop: Platforms = ['iOS', ...desktop];

/** The platforms on which a platform-dependent setting applies, for apps on the device and in a browser. */
const platformRules: Record<AdaptivePlatformChoice, { native: Platforms; web: Platforms }> = {
  off: { native: [], web: [] },
  all: { native: all, web: all },
  apple: { native: apple, web: [] },
  appleWeb: { native: apple, web: [] },
  desktop: { native: desktop, web: desktop },
  iOSAndDesktop: { native: iOSAndDesktop, web: iOSAndDesktop },
  excludeAndroidFuchsia: { native: iOSAndDesktop, web: all },
  excludeWebAndroidFuchsia: { native: iOSAndDesktop, web: [] },
};

type PlatformSettings = Pick<ThemeSettingValues, 'previewPlatform' | 'mockIsWeb'>;

export function adaptiveChoiceApplies(
  choice: AdaptivePlatformChoice | null,
  { previewPlatform, mockIsWeb }: Readonly<PlatformSettings>,
): boolean {
  return platformRules[choice ?? 'off'][mockIsWeb ? 'web' : 'native'].includes(previewPlatform);
}

/** The radius for components without one of their own, on the previewed platform; null if the owner has set none. */
export function effectiveDefaultRadius(
  settings: Readonly<
    PlatformSettings & Pick<ThemeSettingValues, 'adaptiveRadius' | 'defaultRadius' | 'defaultRadiusAdaptive'>
  >,
): number | null {
  return adaptiveChoiceApplies(settings.adaptiveRadius, settings)
    ? settings.defaultRadiusAdaptive
    : settings.defaultRadius;
}
