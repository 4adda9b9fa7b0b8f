// Installs the browsers that are missing for the tests. Without WebKit or Firefox the tests go on.
import { installPackages } from './apt.mjs';
import { installChromium } from './chromium.mjs';
import { Firefox } from './firefox.mjs';
import { WebKit } from './webkit.mjs';

installChromium();
if (!WebKit.isInstalled()) installPackages('WebKit', 'webkit2gtk-driver', 'xvfb');
if (!Firefox.isInstalled()) installPackages('Firefox', 'firefox-esr');
