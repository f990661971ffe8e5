import { existsSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { PictureLayout } from './pictureUrl';

type Spot = [centreX: number, centreY: number, size: number];

type Design = {
  width: number;
  height: number;
  /** The SVG shapes behind the emoji. */
  ground: (colour: string) => string;
  /** The first list is for pictures with one emoji, the second for two, and so on. */
  spots: Spot[][];
};

const fill = (colour: string) => `<rect width="100%" height="100%" fill="#${colour}"/>`;

const glow = (x: number, y: number, radius: number) =>
  [1, 0.72].map((share) => `<circle cx="${x}" cy="${y}" r="${radius * share}" fill="#fff" opacity=".13"/>`).join('');

// biome-ignore format: one line for each arrangement
const DESIGNS: Record<PictureLayout, Design> = {
  icon: {
    width: 192,
    height: 192,
    ground: () => '',
    spots: [[[96, 96, 176]]],
  },
  dish: {
    width: 480,
    height: 480,
    ground: (colour) => `<circle cx="240" cy="240" r="228" fill="#${colour}"/>`,
    spots: [
      [[240, 240, 320]],
      [[222, 226, 310], [360, 350, 160]],
      [[240, 290, 270], [140, 180, 190], [345, 170, 200]],
    ],
  },
  sodium: {
    width: 774,
    height: 96,
    ground: (colour) => `${fill(colour)}<text x="124" y="70" font-family="sans-serif" font-size="58" font-weight="bold" fill="#fff">SODIUM WARNING</text>`,
    spots: [[[62, 48, 80]]],
  },
  card: {
    width: 880,
    height: 660,
    ground: (colour) => fill(colour) + glow(440, 330, 380),
    spots: [
      [[440, 330, 360]],
      [[370, 320, 350], [590, 400, 220]],
      [[440, 350, 340], [220, 330, 230], [665, 320, 240]],
    ],
  },
  // The app covers this picture with texts, except the upper corners.
  backdrop: {
    width: 880,
    height: 660,
    ground: (colour) => fill(colour) + glow(440, 330, 380),
    spots: [
      [[130, 160, 130]],
      [[130, 160, 130], [750, 160, 130]],
    ],
  },
  // The app shows this picture on a card with its own color, so the background is only a circle.
  cutout: {
    width: 800,
    height: 600,
    ground: (colour) => `<circle cx="400" cy="300" r="290" fill="#${colour}"/>${glow(400, 300, 240)}`,
    // The app cuts off the right quarter of the picture.
    spots: [
      [[380, 300, 380]],
      [[350, 280, 360], [490, 420, 200]],
      [[380, 360, 300], [270, 220, 210], [480, 210, 220]],
    ],
  },
  // The app covers the upper left of `banner` and `hero` with texts, and crops the edges.
  banner: {
    width: 900,
    height: 900,
    ground: (colour) => fill(colour) + glow(720, 740, 320),
    spots: [
      [[720, 700, 280]],
      [[680, 700, 260], [800, 750, 170]],
      [[735, 700, 200], [615, 745, 120], [810, 570, 150]],
    ],
  },
  hero: {
    width: 900,
    height: 1200,
    ground: (colour) => fill(colour) + glow(480, 1040, 420),
    spots: [
      [[520, 900, 380]],
      [[480, 910, 360], [720, 890, 260]],
      [[470, 910, 320], [240, 940, 230], [700, 885, 270]],
    ],
  },
};

const ASSETS = join(dirname(require.resolve('@lobehub/fluent-emoji-3d/package.json')), 'assets');

const fileOf = (code: string) => join(ASSETS, `${code}.webp`);

/** False if the layout has no room for so many emoji, or if the emoji library lacks one of them. */
export const canDraw = (layout: PictureLayout, codes: string[]): boolean =>
  codes.length <= DESIGNS[layout].spots.length && codes.every((code) => existsSync(fileOf(code)));

/** `codes` are the emoji's code points in hex, such as '1f354'. */
export async function drawPicture(layout: PictureLayout, colour: string, codes: string[]): Promise<Buffer> {
  // Load `sharp` only when needed. Most tests need no picture, and would start more slowly.
  const { default: sharp } = await import('sharp');
  const { width, height, ground, spots } = DESIGNS[layout];

  const layers = await Promise.all(
    (spots[codes.length - 1] ?? []).map(async ([x, y, size], index) => ({
      input: await sharp(fileOf(codes[index] ?? ''))
        .resize(size)
        .png({ compressionLevel: 0 })
        .toBuffer(),
      left: x - size / 2,
      top: y - size / 2,
    })),
  );

  // Draw the first of three emoji last, so that it is in front. Of two emoji, the second one is in front.
  if (layers.length === 3) layers.reverse();
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${ground(colour)}</svg>`;
  return sharp(Buffer.from(svg)).composite(layers).png().toBuffer();
}
