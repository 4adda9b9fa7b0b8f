import type { AdaptivePlatformChoice } from '../../theming/enumerations';
import type { Choice } from '../kit/ThemePanel';

/** The platforms on which an adaptive setting has an effect. */
export const adaptivePlatforms: readonly Choice<AdaptivePlatformChoice | null>[] = [
  { value: 'off', label: 'Off', icon: 'hide_source_outlined', explanation: 'Platform adaptive feature is not used.' },
  {
    value: 'all',
    label: 'All platforms',
    icon: 'radio_button_checked',
    explanation:
      'Platform adaptive feature is used on all native platforms and on web on all platforms. Use this option to disable, typically a Material 3 design feature, that does not fit your design.',
  },
  {
    value: 'apple',
    label: 'Apple devices',
    icon: 'tablet_mac_outlined',
    explanation:
      'Use on iOS and macOS device builds, but not on any web build, not even in browsers on iOS and macOS. Use this option if you only want this platform adaptive feature on Apple device builds, and want to keep the non-adaptive designs on all other platforms.',
  },
  {
    value: 'appleWeb',
    label: 'Apple devices and web',
    icon: 'important_devices_outlined',
    explanation:
      'Use on iOS and macOS device, also on web builds when used from iOS and macOS. Use this option if you always want this feature used on Apple devices and want to keep the non-adaptive value on all other platforms. This option is useful for making a progressive web app, that when used in a browser on Apple devices, matches its style when used as a native build.',
  },
  {
    value: 'desktop',
    label: 'Desktops',
    icon: 'desktop_mac_outlined',
    explanation:
      'Used on all desktop operating system builds and also when using a web build of the app from a browser on them.',
  },
  {
    value: 'iOSAndDesktop',
    label: 'Desktops and iOS',
    icon: 'devices_outlined',
    explanation:
      'Used on all desktop operating system and iOS builds, including when using a web build of the app on them. This config is used to keep a standard Android theme on Android/Fuchsia device builds and when using the web build on them as a progressive web app. All other platforms and web usage get the adaptive design.',
  },
  {
    value: 'excludeAndroidFuchsia',
    label: 'Exclude Android/Fuchsia',
    icon: 'mobile_off_outlined',
    explanation:
      'Use this adaptive feature on all platforms and on web when used from any platform, except on Android and Fuchsia device builds. They keep the non-adaptive setting. Use this option to keep standard theme, often M3 design, on Android/Fuchsia, but a web design that is equal on all platforms and using the less opinionated adaptive value.',
  },
  {
    value: 'excludeWebAndroidFuchsia',
    label: 'Exclude Android/Fuchsia and all Web usage',
    icon: 'no_cell_outlined',
    explanation:
      'Use this adaptive feature on all platforms, except on native Android and Fuchsia device builds. Web usage on all platforms also retains the standard theme feature. Use this option to go all-in on Material 3 design on Google platforms and web usage on all platforms, but use the platform adaptive style on all other device builds.',
  },
  { value: null, label: 'Off (Default)', explanation: 'Platform adaptive feature is not used.' },
];
