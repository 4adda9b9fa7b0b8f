// Installs the browsers that the tests need and this machine lacks. Without WebKit or Firefox, their tests are skipped.
import { installPackages } from './apt.mjs';
import { installChromium } from './chromium.mjs';
import { Firefox } from './firefox.mjs';
import { WebKit } from './webkit.mjs';

installChromium();
if (!WebKit.isInstalled()) installPackages('WebKit', 'webkit2gtk-driver', 'xvfb');
if (!Firefox.isInstalled()) installPackages('Firefox', 'firefox-esr');
