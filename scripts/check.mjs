import { install, runBin } from './install.mjs';

install();
runBin('typescript/bin/tsc', '-p', '.');
runBin('@biomejs/biome/bin/biome', 'check', '--error-on-warnings', '.');
await import('./rooms.mjs');
