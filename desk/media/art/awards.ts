import { eyes, type Look, smile } from './friends';
import { amber, box, circle, type Drawing, green, line, night, oval, path, put, spring, violet, white } from './paint';

const [gold, shade, rim] = ['#FFC640', '#F8A100', '#FFE08A'];

/** A golden cup that stands on the origin, 93 high. */
export const goldenCup = (look: Look, joy = 0): Drawing =>
  put(
    0,
    -87,
    {},
    line('M-32 10h-13q-1 25 20 28M32 10h13q1 25-20 28', shade, 7),
    path('M-5 56H5v16H-5z', '#E07F00'),
    box(-25, 70, 50, 17, 5, amber[5]),
    box(-17, 65, 34, 9, 4, amber[4]),
    path('M-35 0H35V26C35 45.3 19.3 61 0 61C-19.3 61-35 45.3-35 26z', gold),
    path('M20 0H35V26C35 45.3 19.3 61 0 61Q20 51 20 23z', shade),
    box(-39, -6, 78, 11, 5.5, rim),
    put(-2, 23, {}, eyes(10.5, look)),
    put(-2, 39, { scale: 1 + 0.25 * joy }, smile(12, night[5], 3.4)),
  );

/** A golden disc around the origin, with room for a sign. */
export const medalDisc = (r: number): Drawing =>
  circle(0, 0.12 * r, r, '#E07F00') + circle(0, 0, r, shade) + circle(0, 0, 0.78 * r, gold);

/** Half a wreath, from its foot up, around a middle `r` away. Its leaves come out one pair after the other. */
export const laurel = (t: number, from: number, r: number, side: 1 | -1, color: string): Drawing =>
  [20, 42, 64, 86, 108]
    .map((degrees, index) => {
      const angle = (Math.PI * (90 - side * degrees)) / 180;
      const leaf = oval(0.2 * r, 0, 0.17 * r, 0.075 * r, color);
      return put(
        r * Math.cos(angle),
        r * Math.sin(angle),
        { turn: -side * degrees + (side < 0 ? 180 : 0), scale: spring(t, from + 0.06 * index, 0.5, 0.2) },
        put(0, 0, { turn: -34 }, leaf),
        put(0, 0, { turn: 34 }, leaf),
      );
    })
    .join('');

/** A green tick in a circle. */
export const tick = (r: number): Drawing =>
  circle(0, 0, r, white) +
  circle(0, 0, 0.84 * r, green[3]) +
  line(`M${-0.36 * r} ${0.02 * r}L${-0.08 * r} ${0.3 * r}L${0.4 * r} ${-0.26 * r}`, white, 0.2 * r);

/** A fist with its thumb up, around the origin, 42 high. */
export const thumbUp = (): Drawing =>
  box(-21, -3, 11, 24, 3.5, violet[3]) +
  path('M-7 -1L0 -18C1.5 -22 9 -21 8.5 -13L7.5 -4H17C21 -4 23 -1 22 3L18.5 16C17.5 20 15 21 12 21H-7z', white);
