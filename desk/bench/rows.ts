import type { Row } from './phone';
import { booksRows } from './rows/books';
import { calendarRows } from './rows/calendar';
import { challengeRows } from './rows/challenge';
import { clipsRows } from './rows/clips';
import { coinsRows } from './rows/coins';
import { dataRows } from './rows/data';
import { discoveryRows } from './rows/discovery';
import { figuresRows } from './rows/figures';
import { firstRunRows } from './rows/first-run';
import { learnRows } from './rows/learn';
import { mediaRows } from './rows/media';
import { mineRows } from './rows/mine';
import { questionsRows } from './rows/questions';
import { rewardsRows } from './rows/rewards';
import { searchRows } from './rows/search';
import { studyRows } from './rows/study';
import { teamsRows } from './rows/teams';
import { toolkitRows } from './rows/toolkit';
import { wordsRows } from './rows/words';

export { homePath, median, Phone } from './phone';

export const rows: Row[] = [
  ...toolkitRows,
  ...mediaRows,
  ...clipsRows,
  ...learnRows,
  ...firstRunRows,
  ...studyRows,
  ...mineRows,
  ...coinsRows,
  ...questionsRows,
  ...wordsRows,
  ...booksRows,
  ...calendarRows,
  ...figuresRows,
  ...rewardsRows,
  ...discoveryRows,
  ...searchRows,
  ...dataRows,
  ...teamsRows,
  ...challengeRows,
];
