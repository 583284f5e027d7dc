import * as animals from '../../media/art/animals';
import {
  amber,
  box,
  circle,
  coral,
  type Drawing,
  green,
  line,
  night,
  oval,
  path,
  put,
  violet,
  white,
} from '../../media/art/paint';
import { type Figure, halfPerson, skins } from '../../media/art/people';
import { plains } from '../../media/art/places';
import * as things from '../../media/art/things';
import * as vehicles from '../../media/art/vehicles';
import { shuffle } from '../shuffle';

const coats = [violet, coral, green, amber, night];
const cuts = ['short', 'bob', 'long', 'bun', 'curly', 'thin'] as const;
const hairs = [night[6], '#6B442D', '#3B2C25', '#B5690A', '#D8DAE6'];
const backgrounds = [plains.violet, plains.green, plains.coral, plains.amber, plains.night];

/** The portrait of one of the made-up learners. */
export function portrait(number: number): Drawing {
  const [coat = violet] = shuffle(coats, `coat${number}`);
  const [cut] = shuffle(cuts, `cut${number}`);
  const figure: Figure = {
    coat: coat[3],
    sleeve: coat[4],
    cut,
    hair: hairs[(number * 3) % hairs.length],
    skin: skins[number % 3],
    glasses: number % 5 === 0,
    hat: number % 9 === 4 ? 'beanie' : undefined,
    mouth: number % 4 ? 'smile' : 'open',
  };
  return (backgrounds[(number + 1) % backgrounds.length]?.() ?? '') + put(320, 350, { scale: 3.4 }, halfPerson(figure));
}

/** The things on the pictures of teams, drawn around the point (0, 0). */
const emblems: Drawing[] = [
  put(0, 62, { scale: 2.6 }, animals.cat(amber[3], amber[4])),
  put(-4, 62, { scale: 2.3 }, animals.dog(0, amber[2], amber[5])),
  put(0, 74, { scale: 1.9 }, animals.penguin(1)),
  put(0, 72, { scale: 1.7 }, animals.owl()),
  put(0, 70, { scale: 2.6 }, animals.rabbit()),
  put(-12, 58, { scale: 1.15 }, animals.elephant()),
  put(8, 8, { scale: 1 }, animals.whale(violet[4], violet[1])),
  put(0, 50, { scale: 1.5 }, vehicles.rocket(0)),
  put(0, 62, { scale: 1.6 }, vehicles.sailingBoat()),
  put(0, 74, { scale: 1.4 }, vehicles.hotAirBalloon()),
  put(0, 74, { scale: 1.9 }, things.cactus(1, 1)),
  put(0, 62, { scale: 1.4 }, things.guitar()),
  put(0, 74, { scale: 1.5 }, things.trophy()),
  put(0, 62, { scale: 1.3 }, things.cake(0)),
  put(0, 56, { scale: 2.2 }, vehicles.bicycle(0)),
  put(0, 56, { scale: 1.8 }, things.book(violet[3])),
  put(0, 0, { scale: 2.2 }, vehicles.kite(0)),
];

/** The picture of a team. */
export const emblem = (number: number): Drawing =>
  (backgrounds[number % backgrounds.length]?.() ?? '') +
  put(320, 180, {}, emblems[(number - 1) % emblems.length] ?? '');

const onPlain = (plain: () => Drawing, scale: number, ...drawings: Drawing[]) =>
  plain() + put(320, 240, { scale }, ...drawings);

/** Whoever answers feedback: the client's mascot with a headset. */
const answerer = (): Drawing =>
  [
    box(0, 0, 640, 360, 0, amber[2]),
    path('M320 84c76 0 124 56 124 132 0 70-52 144-124 144s-124-74-124-144c0-76 48-132 124-132', violet[3]),
    ...[278, 362].map((x) => oval(x, 196, 34, 42, white) + circle(x + 4, 200, 20, night[5])),
    line('M296 268q24 22 48 0', white, 10),
    line('M196 204c0-160 248-160 248 0', night[5], 16),
    box(176, 186, 36, 76, 16, night[5]),
    box(428, 186, 36, 76, 16, night[5]),
    line('M446 262c0 44-30 58-66 60', night[5], 10),
    circle(376, 322, 13, coral[3]),
  ].join('');

/** A closed book, with "ABC" on its cover and the seal of a prize. */
const novel = (): Drawing =>
  [
    box(-50, -74, 106, 148, 8, violet[5]),
    box(-46, -68, 98, 137, 4, white),
    box(-56, -74, 106, 138, 8, violet[3]),
    path('M-48 -74H-40V64H-48a8 8 0 0 1 -8 -8V-66a8 8 0 0 1 8 -8z', violet[4]),
    line('M-28 -28L-19 -52L-10 -28M-25 -36H-13M0 -28V-52H7a6 6 0 0 1 0 12H0H8a6 6 0 0 1 0 12z', white, 4.5),
    line('M39 -48a11 12 0 1 0 0 16', white, 4.5),
    path('M-4 30L-10 56L5 48L20 56L14 30z', amber[4]),
    circle(5, 20, 21, amber[3]),
    things.spark(5, 20, 12, white),
  ].join('');

/** The pictures of the products, and other pictures of the service, by their keys. */
export const drawings: Record<string, () => Drawing> = {
  'products/1': () => onPlain(plains.violet, 1.6, things.book(violet[3])),
  'products/2': () => onPlain(plains.coral, 2.6, things.cup(coral[3], coral[4])),
  'products/3': () => onPlain(plains.amber, 1.4, things.umbrella(amber[3], amber[4])),
  'products/4': () => onPlain(plains.green, 1.8, things.suitcase(green[3], green[4])),
  'products/5': () => onPlain(plains.night, 1.6, things.guitar()),
  'products/6': () => onPlain(plains.coral, 2.8, things.heart(0, -16, 1.16, white), things.heart(0, -17, 1, coral[3])),
  'products/7': () => onPlain(plains.green, 1.2, put(0, -37, {}, things.puzzlePiece(green[3]))),
  'products/8': () => onPlain(plains.night, 1.8, things.pencil(-44, 11, 45)),
  'products/9': () => onPlain(plains.amber, 1.4, put(0, -43, {}, novel())),
  'products/roots': () => onPlain(plains.green, 1.7, things.pottedPlant()),
  'avatar.png': () => portrait(7),
  'weixin.png': () => portrait(13),
  'apple.png': () => portrait(18),
  share: () => emblem(16),
  feedback: answerer,
  // The picture of a team that has chosen none.
  '1580811157601315e4001d0': () => emblem(8),
};
