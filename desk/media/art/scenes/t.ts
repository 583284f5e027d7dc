import { butterfly } from '../animals';
import { tent } from '../buildings';
import {
  amber,
  box,
  brown,
  circle,
  coral,
  type Drawing,
  green,
  line,
  night,
  path,
  put,
  type Scene,
  scatter,
  violet,
  white,
  within,
  wood,
} from '../paint';
import { person, sittingLimbs } from '../people';
import { daySky, hills, morningSky, mountain, pine, plains, shadow, sky, skyline, snowfall } from '../places';
import { cup, sparks, steam } from '../things';
import { bus, train, truck } from '../vehicles';

const thermometer = (x: number, y: number, level: number, color: string): Drawing =>
  put(
    x,
    y,
    {},
    box(-19, -190, 38, 176, 19, white),
    circle(0, 0, 33, white),
    circle(0, 0, 23, color),
    box(-8, -20 - level, 16, level + 14, 8, color),
    line('M26 -60H40M26 -90H34M26 -120H40M26 -150H34', night[2], 4.5),
  );

export const scenes: Record<string, Scene> = {
  temperature: () => [
    sky('#CFE0FF'),
    hills(270, 18, '#BFCDF6', 0.2),
    pine(90, 306, 1.3, '#5B74B8', '#4A62A6', white),
    pine(540, 310, 1.6, '#5B74B8', '#4A62A6', white),
    hills(306, 8, white, 0.6),
    thermometer(320, 274, 44, '#5C8DFF'),
    snowfall(0, 50),
  ],

  temporary: () => [
    morningSky(480, 110),
    mountain(440, 250, 420, 160, '#CDBFFF', '#BFAEFF'),
    mountain(180, 250, 340, 120, '#DCD0FF', '#CDBFFF'),
    box(0, 240, 640, 40, 0, '#8FA8FF'),
    path('M-10 268Q300 250 650 272V370H-10z', green[3]),
    pine(80, 300, 1.5),
    pine(580, 300, 1.3),
    put(300, 332, { scale: 1.65 }, tent(coral[3], coral[4])),
    put(
      470,
      338,
      { scale: 1.35, flip: true },
      person({
        coat: violet[3],
        cut: 'bob',
        hair: brown,
        legs: sittingLimbs,
        arms: [
          [40, 90],
          [46, 96],
        ],
        holds: put(4, 4, { scale: 0.3 }, cup(white)),
      }),
    ),
    steam(0, 430, 264, white),
  ],

  transform: () => [
    plains.green(),
    line('M60 262Q320 236 590 250', wood[3], 12),
    ...[0, 1, 2, 3, 4].map((i) =>
      circle(112 + i * 25, 234 - (i === 2 ? 15 : i % 2 ? 9 : 0), 17, i % 2 ? green[4] : green[3]),
    ),
    circle(220, 216, 5, white),
    circle(221, 216, 3, night[6]),
    line('M212 218l-4 -20M222 216l6 -20', green[5], 3),
    line('M330 246V264', wood[4], 5),
    path('M330 258C306 270 304 316 330 340C356 316 354 270 330 258z', amber[3]),
    path('M334 259C356 272 354 316 330 340C342 312 344 284 334 259z', amber[4]),
    line('M312 286Q330 294 348 286M313 304Q330 312 347 304', amber[5], 4),
    butterfly(490, 150, 2, violet[3], coral[2]),
    line('M236 130Q290 92 350 110M350 110l-20 -12M350 110l-18 14', night[3], 6),
  ],

  transport: () => [
    daySky(560, 60),
    skyline(250, violet[2], 7, 100),
    line('M-10 210H650', night[4], 9),
    line('M80 212V300M300 212V300M520 212V300', night[3], 13),
    put(470, 207, { scale: 1.15 }, train(0, 4, green[3], green[4])),
    box(0, 286, 640, 90, 0, '#8E88B8'),
    ...[0, 1, 2, 3, 4].map((i) => box(30 + i * 130, 330, 60, 6, 3, white)),
    put(180, 330, { scale: 1.25 }, bus(0, coral[3], coral[4])),
    put(470, 330, { scale: 1.2 }, truck(0)),
  ],

  treasure: () => [
    plains.amber(),
    shadow(320, 312, 150),
    put(
      320,
      310,
      { scale: 1.25 },
      path('M-100 -106Q-100 -170 -40 -170H40Q100 -170 100 -106L92 -84H-92z', wood[3]),
      path('M-88 -100Q-84 -156 -38 -156H38Q84 -156 88 -100L84 -84H-84z', wood[4]),
      ...scatter(24, 9).map(({ a, b, c }) =>
        circle(-74 + a * 148, -84 - b * 26 * (1 - Math.abs(a - 0.5)), 10 + c * 4, c > 0.5 ? amber[3] : amber[2]),
      ),
      path('M-30 -112L-16 -128H0L14 -112L-8 -90z', coral[3]),
      circle(46, -108, 12, green[3]),
      box(-104, -84, 208, 84, 8, wood[2]),
      box(40, -84, 64, 84, 8, wood[3], 'opacity="0.55"'),
      box(-104, -84, 208, 13, 4, amber[4]),
      box(-70, -84, 14, 84, 0, amber[4]),
      box(56, -84, 14, 84, 0, amber[4]),
      box(-17, -88, 34, 40, 6, amber[3]),
      circle(0, -70, 6, night[5]),
    ),
    sparks(white, [200, 90, 13], [450, 84, 16], [330, 56, 10]),
  ],

  tunnel: () => [
    daySky(110, 70),
    mountain(440, 330, 560, 290, violet[3], violet[4]),
    hills(306, 12, green[3], 0.2),
    path('M300 322V206a92 92 0 0 1 184 0V322z', '#9AA1C4'),
    path('M318 322V206a74 74 0 0 1 148 0V322z', night[6]),
    box(0, 316, 640, 50, 0, '#8E88B8'),
    line('M0 326H640', night[5], 5),
    within(
      box(-10, 0, 476, 370, 0, white),
      put(130, 324, { scale: 1.65, flip: true }, train(0, 4, coral[3], coral[4])),
    ),
  ],
};
