import { pad } from './date-utils';

/** The names of months, from January on, and of days, from Monday on. */
export interface Locale {
  shortMonthNames: string[];
  longMonthNames: string[];
  shortDayNames: string[];
  longDayNames: string[];
}

export const EnglishLocale: Locale = {
  shortMonthNames: ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'],
  longMonthNames: [
    'January',
    'February',
    'March',
    'April',
    'May',
    'June',
    'July',
    'August',
    'September',
    'October',
    'November',
    'December',
  ],
  shortDayNames: ['Mon', 'Tue', 'Wed', 'Thur', 'Fri', 'Sat', 'Sun'],
  longDayNames: ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'],
};

const dayMilliseconds = 24 * 60 * 60 * 1000;

const dayOfWeek = (date: Date) => (date.getDay() + 6) % 7;
const twelveHours = (date: Date) => date.getHours() % 12 || 12;

/**
 * The week of the year, from 1 on. It is counted in days of the calendar, since a day on which summer time begins or
 * ends doesn't have 24 hours.
 */
function weekOfYear(date: Date): number {
  const year = date.getFullYear();
  const days = (Date.UTC(year, date.getMonth(), date.getDate()) - Date.UTC(year, 0, 1)) / dayMilliseconds;
  return Math.floor(days / 7) + 1;
}

function zoneOffset(date: Date): string {
  const minutes = -date.getTimezoneOffset();
  if (Math.abs(minutes) < 1) return 'Z';
  const size = Math.abs(minutes);
  return `${minutes > 0 ? '+' : '-'}${pad(Math.trunc(size / 60))}${pad(Math.trunc(size % 60))}`;
}

function zoneName(date: Date): string {
  const parts = new Intl.DateTimeFormat('en', { timeZoneName: 'short' }).formatToParts(date);
  return parts.find(({ type }) => type === 'timeZoneName')?.value ?? '';
}

const tokenFormatters = new Map<string, (date: Date, locale: Locale) => string | number | undefined>(
  Object.entries({
    yyyy: (date) => pad(date.getFullYear(), 4),
    yy: (date) => pad(date.getFullYear() % 100),
    mm: (date) => pad(date.getMonth() + 1),
    m: (date) => date.getMonth() + 1,
    MM: (date, locale) => locale.longMonthNames[date.getMonth()],
    M: (date, locale) => locale.shortMonthNames[date.getMonth()],
    dd: (date) => pad(date.getDate()),
    d: (date) => date.getDate(),
    w: (date) => Math.floor((date.getDate() + 7) / 7),
    W: weekOfYear,
    WW: (date) => pad(weekOfYear(date)),
    DD: (date, locale) => locale.longDayNames[dayOfWeek(date)],
    D: (date, locale) => locale.shortDayNames[dayOfWeek(date)],
    HH: (date) => pad(date.getHours()),
    H: (date) => date.getHours(),
    hh: (date) => pad(twelveHours(date)),
    h: twelveHours,
    am: (date) => (date.getHours() < 12 ? 'AM' : 'PM'),
    nn: (date) => pad(date.getMinutes()),
    n: (date) => date.getMinutes(),
    ss: (date) => pad(date.getSeconds()),
    s: (date) => date.getSeconds(),
    SSS: (date) => pad(date.getMilliseconds(), 3),
    S: (date) => date.getMilliseconds(),
    // Microseconds, which dates here don't have.
    uuu: () => '00',
    u: () => '0',
    z: zoneOffset,
    Z: zoneName,
  }),
);

export const DateFormatUtil = {
  /** Makes a text from a list of tokens: "mm" is the month, "nn" the minute. What is no token stays as it is. */
  formatDate(date: Date, formats: string[], { locale = EnglishLocale } = {}): string {
    return formats.map((format) => tokenFormatters.get(format)?.(date, locale) ?? format).join('');
  },
};
