import { type Art, C, clip, dark, line, mix, oval, put } from '#art/kit/index.ts';

/** An open pocket watch with a picture in its lid. */
export const pocketWatch = (inside: Art, metal: string = C.amber): Art =>
  mix(
    420,
    560,
    line('M210 540Q350 570 384 470T396 330', metal, 12, { 'stroke-dasharray': '4 20' }),
    oval(200, 420, 124, 124, metal) + oval(200, 420, 102, 102, C.paper),
    line('M200 350V420L250 446', C.ink, 11) + line('M200 332v2M288 420h-2M200 508v-2M112 420h2', C.walnut, 10),
    oval(200, 160, 158, 158, metal) + oval(200, 160, 142, 142, dark(0.25)),
    clip(oval(200, 160, 136, 136, '#000'), put(inside, 200, 160, Math.max(276, (276 * inside.w) / inside.h))),
  );
