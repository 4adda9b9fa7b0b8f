/** The colours of sky, sun, hill and meadow in four landscapes. */
const scenes = [
  ['#ffd9a8', '#ff9e6d', '#c8604c', '#7d3c4b'],
  ['#bfe3f5', '#fff3c4', '#7fb685', '#3f7d63'],
  ['#d9d2f5', '#fbe4ee', '#9a8ac9', '#5d5292'],
  ['#cdeee6', '#ffffff', '#67b8a8', '#2d7f7a'],
];

const picture = ([sky, sun, hill, meadow]: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300" preserveAspectRatio="xMidYMid slice">
    <path fill="${sky}" d="M0 0h400v300H0z"/><circle fill="${sun}" cx="275" cy="110" r="48"/>
    <path fill="${hill}" d="M0 205q90-90 200-25t200-20v140H0z"/><path fill="${meadow}" d="M0 245q120-50 230-5t170-15v75H0z"/>
  </svg>`;

/** Landscapes that stand in for the shop's own pictures while the owner chooses a layout. */
export const samplePictures = scenes.map((colors) => `data:image/svg+xml,${encodeURIComponent(picture(colors))}`);
