/** The hour at which one study day ends and the next begins. */
const firstHour = 2;

/** The study day around a moment, from 2 o'clock to 2 o'clock, in milliseconds since the epoch. */
export function studyDayOf(time: number): { start: number; end: number } {
  const start = new Date(time);
  if (start.getHours() < firstHour) start.setDate(start.getDate() - 1);
  start.setHours(firstHour, 0, 0, 0);
  const end = new Date(start);
  end.setDate(end.getDate() + 1);
  return { start: start.getTime(), end: end.getTime() };
}
