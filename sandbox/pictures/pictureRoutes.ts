/*
 * Serves emoji pictures as PNG files. The route checks the address, refuses pictures that can't be
 * drawn, and draws each of the others once per name.
 */
import type { FastifyInstance } from 'fastify';
import { z } from 'zod';
import { checked } from '../http/checked';
import { Refusal } from '../http/Refusal';
import { canDraw, drawPicture } from './drawPicture';
import { PICTURE_LAYOUTS } from './pictureUrl';

/**
 * The patterns admit no dots, slashes or quotes, because the emoji codes become file names and the
 * colour becomes part of an SVG.
 */
const addressSchema = z.object({
  layout: z.enum(PICTURE_LAYOUTS),
  colour: z.string().regex(/^[0-9A-F]{6}$/i),
  emoji: z.string().regex(/^[0-9a-f_-]+$/),
});

/** Shared by all sandboxes of this process, because each browser test starts a new one, and drawing is slow. */
const drawn = new Map<string, Promise<Buffer>>();

export function addPictureRoutes(server: FastifyInstance): void {
  server.get('/pictures/:layout/:colour/:emoji.png', async ({ params }, reply) => {
    const { layout, colour, emoji } = checked('picture', addressSchema, params);
    const codes = emoji.split('_');
    if (!canDraw(layout, codes)) throw new Refusal(404, 'NOT_FOUND', `No picture ${emoji}`);
    reply.type('image/png').header('cache-control', 'public, max-age=86400');
    const name = `${layout} ${colour} ${emoji}`;
    // Keeps the promise and not the finished picture, so requests that arrive during the drawing
    // share it.
    const picture = drawn.get(name) ?? drawPicture(layout, colour, codes);
    drawn.set(name, picture);
    return picture;
  });
}
