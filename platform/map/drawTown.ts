// Draws the browser's map, an imaginary town. Lengths are in town blocks, unless their name says "pixels".

const COLOURS = {
  street: '#ffffff',
  block: '#ece9e2',
  building: '#dedad0',
  avenue: '#fbe3a4',
  park: '#c6e3b5',
  tree: '#a9d295',
  water: '#a9d3ec',
};

/** The length of a district's sides. Avenues separate the districts. */
const DISTRICT = 8;
const RIVER_SPACING = 5 * DISTRICT;
const STREET_WIDTH = 0.14;

/** The zoom level at which a town block is `BLOCK_PIXELS` wide. */
const STREET_ZOOM = 16;
const BLOCK_PIXELS = 96;
const LEAST_BLOCK_PIXELS = 6;
const BUILDINGS_FROM_PIXELS = 40;

type Area = { left: number; top: number; size: number };
type Canvas = CanvasRenderingContext2D;

/** A pseudo-random number from 0 to 1, always the same for the same arguments, so that neighbouring tiles match. */
function chanceAt(x: number, y: number, salt: number): number {
  const mixed = Math.imul(x, 374761393) + Math.imul(y, 668265263) + Math.imul(salt, 1442695041);
  const stirred = Math.imul(mixed ^ (mixed >>> 13), 1274126177);
  return ((stirred ^ (stirred >>> 16)) >>> 0) / 2 ** 32;
}

/** The multiples of `step` that cover a range: from 5 to 15 with step 4, these are 4, 8, 12 and 16. */
function stepsOver(start: number, size: number, step: number): number[] {
  const first = Math.floor(start / step);
  return Array.from({ length: Math.floor((start + size) / step) - first + 2 }, (_, index) => (first + index) * step);
}

const cellsOf = ({ left, top, size }: Area, step: number) =>
  stepsOver(left, size, step).flatMap((x) => stepsOver(top, size, step).map((y) => ({ x, y })));

function drawTile(canvas: Canvas, area: Area, showsDetails: boolean): void {
  // Not with `canvas.translate`, because a canvas is imprecise with large coordinates.
  const box = (colour: string, x: number, y: number, width: number, height: number, radius = 0) => {
    canvas.fillStyle = colour;
    if (radius === 0) return canvas.fillRect(x - area.left, y - area.top, width, height);
    canvas.beginPath();
    canvas.roundRect(x - area.left, y - area.top, width, height, radius);
    canvas.fill();
  };
  const inset = STREET_WIDTH / 2;

  function drawBlock(x: number, y: number) {
    // Some blocks cover the next street, so that the streets look less regular.
    const isLong = chanceAt(x, y, 1) < 0.18;
    const rounding = showsDetails ? 0.04 : 0;
    box(COLOURS.block, x + inset, y + inset, isLong ? 1.2 : 1 - STREET_WIDTH, 1 - STREET_WIDTH, rounding);
    if (!showsDetails) return;
    for (let lot = 0; lot < 4; lot++) {
      const width = 0.2 + 0.13 * chanceAt(x, y, 10 + lot);
      const height = 0.2 + 0.13 * chanceAt(x, y, 20 + lot);
      const lotX = lot % 2 ? 0.86 - width : 0.14;
      const lotY = lot < 2 ? 0.14 : 0.86 - height;
      if (chanceAt(x, y, 30 + lot) < 0.85) box(COLOURS.building, x + lotX, y + lotY, width, height, 0.015);
    }
  }

  function drawPark(districtX: number, districtY: number) {
    const upTo = (limit: number, salt: number) => Math.floor(chanceAt(districtX, districtY, salt) * limit);
    const [width, height] = [1 + upTo(3, 2), 1 + upTo(3, 3)];
    const [x, y] = [districtX + upTo(DISTRICT - width, 4), districtY + upTo(DISTRICT - height, 5)];
    box(COLOURS.park, x + inset, y + inset, width - STREET_WIDTH, height - STREET_WIDTH, 0.08);
    for (let tree = 0; showsDetails && tree < width * height * 7; tree++) {
      const treeX = x + 0.12 + chanceAt(x, y, 100 + tree) * (width - 0.36);
      const treeY = y + 0.12 + chanceAt(x, y, 200 + tree) * (height - 0.36);
      box(COLOURS.tree, treeX, treeY, 0.12, 0.12, 0.06);
    }
    if (width * height >= 4) box(COLOURS.water, x + width * 0.3, y + height * 0.35, width * 0.45, height * 0.3, 0.3);
  }

  function drawRiver(middle: number) {
    canvas.beginPath();
    for (const y of stepsOver(area.top - 2, area.size + 4, 0.25)) {
      const x = middle + 4 * Math.sin(y / 7 + middle) + 1.2 * Math.sin(y / 2.3);
      canvas.lineTo(x - area.left, y - area.top);
    }
    for (const [colour, width] of [
      [COLOURS.park, 1.1],
      [COLOURS.water, 0.7],
    ] as const) {
      canvas.strokeStyle = colour;
      canvas.lineWidth = width;
      canvas.stroke();
    }
  }

  const { left, top, size } = area;
  box(COLOURS.street, left, top, size, size);
  for (const { x, y } of cellsOf({ left: left - 1, top, size: size + 1 }, 1)) drawBlock(x, y);
  for (const { x, y } of cellsOf(area, DISTRICT)) drawPark(x, y);
  for (const middle of stepsOver(left, size, RIVER_SPACING)) drawRiver(middle);
  for (const x of stepsOver(left, size, DISTRICT)) box(COLOURS.avenue, x - 0.1, top, 0.2, size);
  for (const y of stepsOver(top, size, DISTRICT)) box(COLOURS.avenue, left, y - 0.1, size, 0.2);
}

export function drawTownTile(
  tile: HTMLCanvasElement,
  { x, y, z }: { x: number; y: number; z: number },
  pixels: number,
): void {
  tile.width = Math.round(pixels * devicePixelRatio);
  tile.height = tile.width;
  // Otherwise, a map tile would contain millions of town blocks at a low zoom level.
  const blockPixels = Math.max(LEAST_BLOCK_PIXELS, BLOCK_PIXELS * 2 ** (z - STREET_ZOOM));
  const size = pixels / blockPixels;
  const canvas = tile.getContext('2d');
  if (canvas) {
    canvas.scale(tile.width / size, tile.width / size);
    drawTile(canvas, { left: x * size, top: y * size, size }, blockPixels >= BUILDINGS_FROM_PIXELS);
  }
}
