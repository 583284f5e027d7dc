/*
 * Builds illustrated scenes, each a function that returns a list of drawing fragments ordered back
 * to front, so later entries cover earlier ones. Scenes that take a time compute positions, angles
 * and opacities from it on each call, and the rest return a still picture. Nothing is stored
 * between calls, so a frame depends on the arguments alone as far as this code goes. Groups are
 * drawn around a local origin and then placed, turned and scaled by `put`, which lets nested parts
 * move together.
 */
import { butterfly } from '../animals';
import { lighthouse } from '../buildings';
import {
  amber,
  box,
  brown,
  circle,
  coral,
  cream,
  type Drawing,
  ease,
  green,
  grey,
  lamplight,
  line,
  night,
  oval,
  path,
  put,
  type Scene,
  scatter,
  swing,
  violet,
  white,
  wood,
} from '../paint';
import { blink, halfPerson, person, skins } from '../people';
import {
  eveningSea,
  eveningSky,
  flower,
  glitter,
  hills,
  houses,
  morningSky,
  nightSea,
  nightSky,
  plains,
  sea,
  shadow,
  sky,
} from '../places';
import { basket, heart, pencil, spark } from '../things';
import { bicycle, sailingBoat } from '../vehicles';

/**
 * The sheet is centred on x, y because its box starts at minus half its size. The faint shadow has
 * the same size, shifted 5 right and 6 down, and comes first so only its edge shows. Both sit in
 * one `put`, so the shadow turns with the sheet.
 */
const paper = (x: number, y: number, w: number, h: number, turn = 0, color: string = white): Drawing =>
  put(
    x,
    y,
    { turn },
    box(-w / 2 + 5, -h / 2 + 6, w, h, 8, night[6], 'opacity="0.12"'),
    box(-w / 2, -h / 2, w, h, 8, color),
  );

/**
 * Keys are plain strings to the type checker, so renaming or mistyping one here raises no compile
 * error where scenes are looked up.
 */
export const scenes: Record<string, Scene> = {
  // Each bar's top and height add up to 272, which keeps all the feet on the baseline: bar 0 is
  // 116 + 156, bar 4 is 244 + 28. A sixth bar would get height -4, so the step of 32 must shrink
  // before adding one.
  decline: () => [
    plains.coral(),
    box(140, 66, 360, 232, 14, white),
    ...[0, 1, 2, 3, 4].map((i) => box(174 + i * 62, 116 + i * 32, 38, 156 - i * 32, 6, i === 4 ? coral[3] : violet[2])),
    line('M178 96L262 116L324 150L396 176L468 224', coral[4], 8),
    path('M448 234L484 238L476 202z', coral[4]),
    line('M164 272H478', night[2], 5),
  ],

  // Every lantern part is offset from its hanging point, so changing one pair moves the whole
  // lantern. The points are set by hand to lie near the curved string and will not follow if that
  // curve is edited. The parts are joined with `+` into one drawing per lantern, body over glow.
  decorate: () => [
    eveningSky(320, 250),
    houses(330, ['#4A35B8', '#3F2BA8', '#5540C8'], amber[2], 18, 1.1, '#2E1F80'),
    line('M-10 60Q160 130 320 92T650 70', night[6], 3),
    ...[
      [70, 92],
      [180, 112],
      [300, 96],
      [420, 80],
      [540, 72],
    ].map(
      ([x = 0, y = 0], i) =>
        circle(x, y + 44, 46, lamplight, 'opacity="0.22"') +
        line(`M${x} ${y}v18M${x} ${y + 72}v18`, amber[3], 4) +
        box(x - 14, y + 14, 28, 8, 3, amber[3]) +
        oval(x, y + 44, 32, 26, coral[3]) +
        oval(x, y + 44, 15, 26, i % 2 ? coral[4] : coral[4]) +
        box(x - 14, y + 66, 28, 8, 3, amber[3]),
    ),
    box(0, 326, 640, 40, 0, '#2E1F80'),
    put(
      250,
      350,
      { scale: 1.15 },
      person({
        coat: white,
        sleeve: '#DAD5F3',
        cut: 'bob',
        tilt: -16,
        arms: [
          [10, 20],
          [130, 150],
        ],
      }),
    ),
    put(310, 352, { scale: 0.9 }, person({ coat: amber[3], sleeve: amber[4], hair: brown, tilt: -16 })),
  ],

  delicate: () => [
    plains.violet(),
    flower(250, 372, 5, amber[2], amber[4], -6),
    flower(470, 370, 3.4, white, amber[3], 8),
    butterfly(340, 130, 2.2, coral[3], amber[2]),
  ],

  // The rider, bicycle and bread share one group, so a single x moves them all. The rider is
  // listed before the bicycle, leaving the frame in front of the legs. The two legs add and
  // subtract the same swing, so they always move oppositely. Loaves fan out at -16, -4, 8 and 20
  // degrees and come before the basket, which hides their lower ends.
  deliver: (t) => {
    // Moves 38 units per unit of time with no upper limit: 90 at t = 0, 280 at t = 5, and past the
    // 640-wide street after about 14.5. The shadow uses the same x to stay under the wheels.
    const x = 90 + t * 38;
    return [
      morningSky(540, 96),
      houses(300, ['#CFC4FF', '#B5A5FF', '#E4DCFF', '#A592FF'], '#FFF3D9', 9, 1.12, '#8D74FF'),
      box(0, 298, 640, 70, 0, '#8E88B8'),
      box(0, 298, 640, 12, 0, '#C9C4E4'),
      ...[0, 1, 2, 3, 4, 5].map((i) => box(30 + i * 112, 334, 56, 5, 2.5, '#C9C4E4')),
      put(
        540,
        304,
        { scale: 1.12, flip: true },
        person({
          coat: amber[3],
          sleeve: amber[4],
          cut: 'bun',
          hair: grey,
          skirt: true,
          arms: [
            [10, 30],
            [140 + swing(t, 0.9, 12), 165 + swing(t, 0.9, 18)],
          ],
        }),
      ),
      shadow(x, 340, 74),
      put(
        x,
        340,
        { scale: 1.38 },
        put(
          2,
          1,
          {},
          person({
            coat: coral[3],
            sleeve: coral[4],
            hat: 'cap',
            hatColor: white,
            trousers: night[5],
            legs: [
              [58 + swing(t, 0.9, 20), 4 + swing(t, 0.9, 16)],
              [58 - swing(t, 0.9, 20), 4 - swing(t, 0.9, 16)],
            ],
            arms: [
              [58, 70],
              [60, 72],
            ],
            eyes: blink(t),
          }),
        ),
        bicycle(t),
        put(
          42,
          -50,
          { scale: 0.62 },
          ...[-18, -4, 10, 22].map((dx, i) =>
            put(
              dx,
              -26,
              { turn: -16 + i * 12 },
              box(-6, -36, 12, 44, 6, i % 2 ? '#E8A75C' : '#F2BB75'),
              line('M-3 -26l6 -3M-3 -16l6 -3M-3 -6l6 -3', '#C9853B', 2),
            ),
          ),
          basket(),
        ),
      ),
    ];
  },

  // Only the second entry of the second argument is used, as the moment the cave lights up; it
  // counts as 0 when absent.
  discover: (t, [, second = 0]) => {
    // One ramp drives the whole reveal. With `second` = 3 it runs from t = 2.8 to 4.6, so the
    // light starts slightly early.
    const shine = ease(t, second - 0.2, second + 1.6);
    // Rows are x, y, turn, scale and colour. `as const` keeps them as tuples, so the numbers stay
    // numbers when unpacked; without it each item would be typed as number or string and `y + 14`
    // would not compile.
    const crystals = [
      [392, 292, -16, 1, violet[3]],
      [424, 300, 6, 1.5, violet[2]],
      [462, 296, 18, 1.1, coral[2]],
      [520, 290, -8, 1.35, green[2]],
      [556, 300, 14, 0.9, violet[2]],
      [340, 302, -6, 0.7, green[2]],
    ] as const;
    // At shine 0.5 the crystals fade to 0.675 and the beam to 0.17; neither starts from zero, so
    // the cave is dimly readable beforehand. Sparks scale with shine and so start at no size. For
    // the glints, `c` sets radius, colour and swing offset together: 0.5 gives radius 2.2 and the
    // middle colour. The mouth opens at 0.3, before the arm lifts at 0.4.
    return [
      sky('#1D2040'),
      path('M30 360C20 140 120 46 330 40C540 46 640 150 616 360z', '#2C2F5C'),
      path('M90 360C84 190 170 100 340 96C500 100 580 190 570 360z', '#3B3E78'),
      ...scatter(40, 13).map(({ a, b, c }) =>
        circle(
          60 + a * 530,
          60 + b * 190,
          1.2 + c * 2,
          [white, amber[2], '#B5A5FF'][Math.floor(c * 3)] ?? white,
          `opacity="${(shine * (0.6 + swing(t, 1.7, 0.4, c))).toFixed(2)}"`,
        ),
      ),
      path(
        'M0 0H640V60Q600 120 560 56Q540 96 512 48Q470 110 440 50Q400 84 372 40Q330 120 292 44Q260 90 224 52Q190 130 150 60Q110 100 80 62Q40 130 0 110z',
        '#1D2040',
      ),
      hills(316, 8, '#1D2040', 0.3),
      path('M192 212L700 40V340H470z', violet[2], `opacity="${(0.1 + shine * 0.14).toFixed(2)}"`),
      ...crystals.map(([x, y, turn, scale, color]) =>
        put(
          x,
          y + 14,
          { turn, scale, fade: 0.35 + shine * 0.65 },
          path('M-13 0V-44L0 -62L13 -44V0z', color),
          path('M0 0V-62L13 -44V0z', white, 'opacity="0.25"'),
        ),
      ),
      ...[0, 1, 2, 3].map((i) =>
        spark(
          [410, 470, 528, 350][i] ?? 0,
          [230, 244, 216, 262][i] ?? 0,
          shine * (7 + swing(t, 1.3, 4, i * 0.27)),
          white,
        ),
      ),
      put(
        150,
        330,
        { scale: 1.3 },
        person({
          coat: coral[3],
          sleeve: coral[4],
          hat: 'helmet',
          hatColor: amber[3],
          cut: 'bob',
          arms: [[10, 20], shine > 0.4 ? [100, 120] : [30, 60]],
          mouth: shine > 0.3 ? 'open' : 'smile',
        }),
      ),
      put(
        90,
        334,
        { scale: 1.12 },
        person({
          coat: green[3],
          sleeve: green[4],
          hat: 'helmet',
          hatColor: coral[3],
          skin: skins[2],
          arms: [
            [20, 60],
            [30, 80],
          ],
        }),
      ),
    ];
  },

  // The boat sits between two seas, so the nearer one covers the bottom of its hull; the mound
  // likewise covers the lighthouse foot. Time is shifted by 2 for the nearer sea so the two do not
  // move in step. The sailor is passed into the boat and therefore rocks with it, and the arm
  // switches pose at once after t = 2.
  distant: (t) => [
    nightSky(t, 150, 70, 9),
    hills(246, 12, '#22264A', 0.35, 700),
    put(492, 238, { scale: 0.5 }, lighthouse(t)),
    path('M430 246Q492 222 560 246z', '#1D2040'),
    sea(t, 244, nightSea, 12),
    glitter(t, 492, 252, amber[2], 6),
    put(
      196 + t * 5,
      306 + swing(t, 2.8, 4),
      { scale: 1.12, turn: swing(t, 3.2, 4) },
      sailingBoat(
        '#CFC4FF',
        coral[3],
        put(
          30,
          -12,
          { scale: 0.72 },
          halfPerson({
            coat: amber[3],
            sleeve: amber[4],
            hat: 'beanie',
            arms: [[20, 50], t > 2 ? [95, 100] : [30, 70]],
          }),
        ),
      ),
    ),
    sea(t + 2, 322, ['#2A2956', '#221F48'], 16),
  ],

  // The writing is a separate group that must repeat the sheet's position and turn, or it will
  // slide off the page. Its coordinates run from the centre: the sheet reaches 107 each side and
  // the lines stop at 78, leaving a margin of 29.
  document: () => [
    plains.night(),
    paper(296, 184, 214, 270, -5),
    put(
      296,
      184,
      { turn: -5 },
      box(-78, -104, 90, 15, 6, violet[3]),
      line('M-78 -66H78M-78 -40H78M-78 -14H78M-78 12H34', night[2], 7),
      line('M-70 84q14 -38 24 -8t20 -6t18 4t22 -10t18 8', night[5], 5),
      line('M-78 102H70', night[2], 3),
    ),
    pencil(400, 270, 40, violet[3], 1.35),
  ],

  // These rows mix numbers and colours without `as const`, hence the `Number` and `String`
  // conversions. The items are drawn before the box front, which hides their lower parts: the
  // first spans about 106 to 236, and the front begins at 186.
  donate: () => [
    plains.coral(),
    ...[
      [250, 142, -10, violet[3]],
      [300, 126, 4, amber[3]],
      [352, 134, -4, green[3]],
      [396, 150, 10, violet[4]],
    ].map(([x, y, turn, color]) =>
      put(
        Number(x),
        Number(y),
        { turn: Number(turn) },
        box(-22, -36, 44, 130, 6, String(color)),
        box(-12, -22, 24, 8, 3, white, 'opacity="0.7"'),
      ),
    ),
    box(196, 186, 250, 126, 10, wood[2]),
    box(376, 186, 70, 126, 10, wood[3], 'opacity="0.5"'),
    path('M196 190L158 222L186 240L210 200zM446 190L484 222L456 240L432 200z', wood[1]),
    heart(320, 256, 1.9, coral[3]),
  ],

  // Fixed times passed to the sea and glitter freeze them. The second sea is drawn last, over the
  // lower part of the bottle, so it appears half sunk; `slice(1)` drops the first colour for that
  // nearer water. The rolled paper is painted over the glass, so the glass does not tint it.
  drift: () => [
    eveningSky(450, 150),
    sea(0, 214, eveningSea),
    glitter(0, 450, 222, amber[2]),
    put(
      270,
      258,
      { turn: -22, scale: 1.35 },
      path(
        'M-90 -26H28Q50 -24 58 -11H92V11H58Q50 24 28 26H-90Q-104 26 -104 0Q-104 -26 -90 -26z',
        '#BDEBD9',
        'opacity="0.9"',
      ),
      box(90, -13, 20, 26, 5, wood[3]),
      box(-70, -14, 84, 28, 8, cream),
      line('M-28 -14V14', coral[3], 7),
      line('M-86 -15H10', white, 5, 'opacity="0.8"'),
    ),
    sea(0.6, 284, eveningSea.slice(1)),
  ],

  // Cracks and tree are each one path, so all strokes in it share a width. Side cracks start
  // exactly on corners of the main one, such as 90 268, and boughs start on the trunk at x 186;
  // moving a joint means editing both places.
  drought: () => [
    sky('#FFD9A8', { x: 470, y: 96, r: 44, color: coral[3], glow: '#FFF3D9' }),
    hills(240, 12, '#F5A06B', 0.2),
    box(0, 252, 640, 110, 0, '#E08A55'),
    line(
      'M0 280L90 268L150 300L250 276L320 308L420 280L520 306L640 276M90 268L110 252M150 300L110 360M250 276L262 252M320 308L300 360M420 280L430 252M420 280L470 360M520 306L560 360M520 306L540 252M0 330L130 326M310 336L440 320M540 334L640 330',
      '#B9623A',
      5,
    ),
    line(
      'M186 290V150M186 220L136 170M186 200L232 150M186 170L166 120M136 170L112 166M136 170L134 140M232 150L230 118M232 150L262 142',
      wood[4],
      10,
    ),
  ],
};
