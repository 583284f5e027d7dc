/** The service writes days with or without hyphens; the charts write 2020/08/15. Gives '' for what is no day. */
export function studyDayText(date: string): string {
  return /^(\d{4})-?(\d{2})-?(\d{2})/.exec(date)?.slice(1).join('/') ?? '';
}

/** The month and the day alone. */
export const shortDayText = (text: string) => text.slice(5);
