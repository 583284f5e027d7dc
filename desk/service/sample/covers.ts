import * as animals from '../../media/art/animals';
import * as buildings from '../../media/art/buildings';
import {
  amber,
  box,
  circle,
  coral,
  cream,
  type Drawing,
  green,
  line,
  night,
  oval,
  path,
  put,
  violet,
  white,
  wood,
} from '../../media/art/paint';
import * as things from '../../media/art/things';
import * as vehicles from '../../media/art/vehicles';
import { library } from './books';

/** The things on the covers. The books take them in turns. */
const subjects: Drawing[] = [
  put(0, 0, { scale: 1.5 }, buildings.lighthouse(0)),
  put(0, 0, { scale: 2.1 }, animals.penguin(1)),
  put(0, 0, { scale: 1.5 }, things.trophy()),
  put(0, 0, { scale: 1.2 }, buildings.pagoda()),
  put(0, 0, { scale: 2.8 }, animals.cat(amber[3], amber[4])),
  put(0, -84, { scale: 1.7 }, vehicles.rocket(0)),
  put(0, 0, { scale: 1.9 }, animals.owl()),
  put(0, 0, { scale: 1.5 }, things.guitar()),
  put(0, 0, { scale: 1.5 }, buildings.windmill(0.4)),
  put(0, 0, { scale: 2 }, things.cactus(1, 1)),
  put(0, 0, { scale: 1.9 }, things.suitcase(coral[3], coral[4])),
  put(0, 0, { scale: 2.8 }, animals.rabbit()),
  put(0, 0, { scale: 1.6 }, vehicles.hotAirBalloon()),
  put(0, 0, { scale: 2.2 }, buildings.cottage()),
  put(-8, 0, { scale: 1.2 }, animals.elephant()),
  put(0, 0, { scale: 1.5 }, things.umbrella(amber[3], amber[4])),
  put(0, 0, { scale: 2.5 }, animals.dog(0, amber[2], amber[5])),
  put(0, 0, { scale: 1.8 }, things.snowman()),
  put(0, 0, { scale: 3 }, things.cup()),
  put(0, 0, { scale: 1.7 }, vehicles.sailingBoat()),
  put(0, 0, { scale: 1.6 }, things.cake(0)),
  put(0, 0, { scale: 2 }, things.gift(coral[3])),
  put(0, 0, { scale: 2.1 }, things.pottedPlant()),
  put(0, -70, { scale: 1 }, things.earth(66)),
  put(0, 0, { scale: 2.2 }, buildings.tent()),
];

interface Look {
  paper: string;
  shape: string;
  floor: string;
  ink: string;
}

/** The books of a section are a series, and look like one. */
const looks: Record<string, Look> = {
  推荐: { paper: violet[3], shape: violet[2], floor: violet[4], ink: white },
  初中: { paper: green[1], shape: green[2], floor: green[3], ink: green[5] },
  高中: { paper: amber[2], shape: amber[1], floor: amber[4], ink: night[5] },
  四六级: { paper: night[5], shape: night[4], floor: night[6], ink: white },
  考研: { paper: coral[3], shape: coral[2], floor: coral[4], ink: white },
  留学: { paper: violet[1], shape: violet[2], floor: violet[3], ink: violet[5] },
  职场: { paper: cream, shape: wood[1], floor: wood[2], ink: wood[4] },
  生活: { paper: green[4], shape: green[3], floor: green[5], ink: white },
};
const lookOutsideLibrary: Look = { paper: violet[5], shape: violet[4], floor: night[6], ink: white };

/** The shapes behind the subject. The books take them in turns. */
const backdrops: ((color: string) => Drawing)[] = [
  (color) => circle(328, 216, 92, color, 'opacity="0.7"'),
  (color) => path('M185 250L470 96V360H185z', color, 'opacity="0.6"'),
  (color) =>
    [0, 1, 2]
      .map((ring) =>
        line(
          `M${238 - ring * 26} 330a${90 + ring * 26} ${90 + ring * 26} 0 0 1 ${180 + ring * 52} 0`,
          color,
          9,
          'opacity="0.7"',
        ),
      )
      .join(''),
  (color) => box(248, 120, 160, 260, 80, color, 'opacity="0.65"'),
];

/** The cover of a word book. The client shows only the upright middle of it, 270 units wide, from x = 185 on. */
export function cover(id: number): Drawing {
  const index = library.findIndex((book) => book.id === id);
  const book = library[index];
  const { paper, shape, floor, ink } = looks[book?.label ?? ''] ?? lookOutsideLibrary;
  const turn = index < 0 ? id : index;
  return [
    box(0, 0, 640, 360, 0, paper),
    backdrops[turn % backdrops.length]?.(shape),
    oval(328, 372, 230, 56, floor),
    put(328, 330, { scale: 0.92 }, subjects[turn % subjects.length] ?? ''),
    box(185, 0, 13, 360, 0, night[6], 'opacity="0.16"'),
    titleOf(book?.title ?? 'AI词书', ink),
  ].join('');
}

const fonts = "'Noto Sans CJK SC', 'PingFang SC', 'Microsoft YaHei', sans-serif";

/** How wide a title may be. The client may show a ribbon beside it, in the corner of the cover. */
const titleWidth = 148;

function titleOf(title: string, ink: string): Drawing {
  const [main = ''] = title.split(/ · |（/);
  const lineLength = main.length > 14 ? 6 : main.length > 5 ? Math.ceil(main.length / 2) : main.length;
  const size = Math.min(35, titleWidth / lineLength);
  const lines = main.match(new RegExp(`.{1,${lineLength}}`, 'gu')) ?? [];
  return lines
    .slice(0, 3)
    .map(
      (text, row) =>
        `<text x="214" y="${48 + row * size * 1.25}" font-family="${fonts}" font-weight="bold" font-size="${size}" fill="${ink}">${text}</text>`,
    )
    .join('');
}
