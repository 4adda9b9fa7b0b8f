// Draws the demo shop's short films with the goods from its pictures. Run by hand, where ffmpeg is installed: `node
// scripts/films/build.mjs`
import { execFileSync } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { fileURLToPath } from 'node:url';
import { chromium } from '@playwright/test';
import { runnerImport } from 'vite';
import { systemChromium } from '../chromium.mjs';

const pictures = (file) => fileURLToPath(new URL(`../../demo_shop/pictures/${file}`, import.meta.url));
const { room } = (await runnerImport(pictures('scenes.ts'))).module;
const { darker, lighter, oval, picture, stroke } = (await runnerImport(pictures('brush.ts'))).module;

const size = { width: 640, height: 360 };
const FRAMES_PER_SECOND = 20;
const SECONDS = 6;

const wave = (time, shift = 0) => Math.sin((time + shift) * 2 * Math.PI);

/** Each film draws its picture for a time from 0 to 1, at which it begins again. */
const films = {
  'fresh-coffee': (time) => {
    const steam = [0, 1 / 3, 2 / 3].map((shift) => {
      const risen = (time * 2 + shift) % 1;
      const [x, y] = [412 + 6 * wave(shift), 196 - 110 * risen];
      const path = `M${x} ${y}c${-14} -16 ${14} -26 0 -44`;
      return `<g opacity="${Math.sin(risen * Math.PI) * 0.7}">${stroke(path, '#fffaf0', 7)}</g>`;
    });
    const goods = [
      ['pour-over', 236, 306, 300],
      ['speckled-mug', 412, 312, 230],
    ];
    const light = [330, 150, 280 + 14 * wave(time)];
    return room({ ...size, wall: '#e9b98f', ground: '#a9623f', horizon: 0.8, light, goods }) + steam.join('');
  },
  'evening-light': (time) => {
    const glow = 0.5 + 0.5 * wave(time, -0.25);
    const wall = '#27425a';
    const goods = [
      ['armchair', 420, 318, 300],
      ['arc-lamp', 280, 312, 400],
    ];
    const halo = [420, 260].map((width, step) =>
      oval(199, 120, width, width, lighter(wall, (0.05 + 0.09 * step) * (0.3 + 1.5 * glow))),
    );
    const scene = room({ ...size, wall, ground: darker('#1c3044', 0.1), horizon: 0.84, light: [0, 0, 0], goods });
    // The light is drawn right after the wall, so that the goods cover it.
    return scene.replace('/>', `/>${halo.join('')}`);
  },
  'new-vases': (time) => {
    const parade = ['ribbed-vase', 'monstera', 'bud-vases', 'flowering-cactus'];
    const goods = parade.map((article, index) => {
      const x = ((index + (1 - time) * parade.length) % parade.length) * 240 - 160;
      return [article, x, 312, 290];
    });
    return room({ ...size, wall: '#c9d8cf', ground: '#7f9c8c', horizon: 0.8, light: [320, 150, 300], goods });
  },
};

const folder = mkdtempSync(`${tmpdir()}/films-`);
const browser = await chromium.launch({ executablePath: systemChromium() });
const page = await browser.newPage({ viewport: size });
for (const [name, draw] of Object.entries(films)) {
  const count = FRAMES_PER_SECOND * SECONDS;
  for (let frame = 0; frame < count; frame++) {
    await page.setContent(`<body style="margin:0">${picture(size.width, size.height, draw(frame / count))}`);
    await page.screenshot({ path: `${folder}/${name}-${frame}.png` });
  }
  const frames = ['-y', '-loglevel', 'error', '-framerate', FRAMES_PER_SECOND, '-i', `${folder}/${name}-%d.png`];
  const film = fileURLToPath(new URL(`../../demo_shop/films/generated/${name}`, import.meta.url));
  const forWeb = ['-c:v', 'libvpx-vp9', '-b:v', 0, '-crf', 40, '-pix_fmt', 'yuv420p', '-row-mt', 1, `${film}.webm`];
  execFileSync('ffmpeg', [...frames, ...forWeb].map(String), { stdio: 'inherit' });
  // Older iPhones play no WebM.
  const forPhones = [
    '-c:v',
    'libx264',
    '-preset',
    'veryslow',
    '-crf',
    30,
    '-pix_fmt',
    'yuv420p',
    '-movflags',
    '+faststart',
  ];
  execFileSync('ffmpeg', [...frames, ...forPhones, `${film}.mp4`].map(String), { stdio: 'inherit' });
}
await browser.close();
rmSync(folder, { recursive: true });
