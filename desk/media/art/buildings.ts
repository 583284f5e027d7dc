import {
  amber,
  box,
  circle,
  coral,
  cream,
  type Drawing,
  lamplight,
  line,
  night,
  path,
  put,
  swing,
  violet,
  white,
  wood,
} from './paint';

export const lighthouse = (t: number, light = true): Drawing => {
  const beam = 0.2 + swing(t, 2.6, 0.07);
  return (
    (light ? path('M-4 -146L-1300 -300V40zM4 -146L1300 -340V0z', violet[2], `opacity="${beam.toFixed(2)}"`) : '') +
    path('M-24 0L-15 -126H15L24 0z', white) +
    path('M-21.5 -34L-19.4 -64H19.4L21.5 -34zM-17 -96L-15.6 -118H15.6L17 -96z', coral[3]) +
    path('M4 0L6 -126H15L24 0z', night[6], 'opacity="0.12"') +
    box(-20, -132, 40, 8, 4, night[5]) +
    box(-11, -156, 22, 25, 4, light ? amber[2] : '#DDF2FF') +
    path('M-16 -154Q0 -178 16 -154z', coral[4]) +
    path('M-6 0V-14a6 6 0 0 1 12 0V0z', night[5])
  );
};

export const pagoda = (): Drawing =>
  [0, 1, 2, 3, 4]
    .map((i) => {
      const w = 52 - i * 7.5;
      const y = -i * 34;
      return (
        box(-w * 0.66, y - 30, w * 1.32, 31, 2, '#F4E6D4') +
        box(w * 0.22, y - 30, w * 0.44, 31, 2, '#E2CDB6') +
        path(`M-5 ${y}v-13a5 5 0 0 1 10 0v13z`, night[5]) +
        path(
          `M${-w - 6} ${y - 25}Q${-w * 0.5} ${y - 30} ${-w * 0.48} ${y - 42}H${w * 0.48}Q${w * 0.5} ${y - 30} ${w + 6} ${y - 25}Q0 ${y - 33} ${-w - 6} ${y - 25}z`,
          violet[5],
        )
      );
    })
    .join('') +
  line('M0 -178V-200', amber[4], 4) +
  circle(0, -186, 5, amber[3]);

export const cottage = (wall: string = cream, roof: string = coral[3], glow: string = amber[2]): Drawing =>
  box(18, -76, 11, 26, 2, wood[3]) +
  box(-38, -44, 76, 45, 3, wall) +
  box(16, -44, 22, 45, 3, night[6], 'opacity="0.07"') +
  path('M-49 -40L-4 -78Q0 -81 4 -78L49 -40Q50 -36 45 -36H-45Q-50 -36 -49 -40z', roof) +
  path('M-25 0V-19a8.5 8.5 0 0 1 17 0V0z', wood[3]) +
  box(6, -29, 19, 17, 3, glow) +
  line('M15.5 -29V-12', wall, 2.4);

export const windmill = (t: number, shift = 0): Drawing =>
  path('M-4 0L-2 -112H2L4 0z', white) +
  path('M0 0L0 -112H2L4 0z', '#CFC9EE') +
  put(
    0,
    -112,
    { turn: t * 70 + shift },
    ...[0, 120, 240].map((turn) => put(0, 0, { turn }, path('M-3 -3C-8 -20 -4 -48 0 -60C4 -46 5 -18 3 -3z', white))),
  ) +
  circle(0, -112, 5, violet[3]);

export const tent = (color: string = amber[3], shade: string = amber[4]): Drawing =>
  path('M-66 0L-8 -72Q0 -80 8 -72L66 0z', color) +
  path('M8 -72L66 0H26L0 -76Q5 -76 8 -72z', shade) +
  path('M-22 0L0 -50L22 0z', night[5]) +
  path('M0 -50L22 0H8z', night[6]);

export const streetLamp = (lit = true): Drawing =>
  (lit ? circle(0, -112, 46, lamplight, 'opacity="0.2"') + circle(0, -112, 27, lamplight, 'opacity="0.3"') : '') +
  line('M0 0V-98', night[6], 5) +
  box(-9, -5, 18, 6, 3, night[6]) +
  path('M-10 -98L-13 -122H13L10 -98z', lit ? amber[2] : night[2]) +
  path('M-16 -121Q0 -136 16 -121z', night[6]);
