/** A date as the charts write it: 2020/08/15, from 20200815 or 2020-08-15. Empty for what is no date. */
export function studyDayText(date: string): string {
  return /^(\d{4})-?(\d{2})-?(\d{2})/.exec(date)?.slice(1).join('/') ?? '';
}

/** 08/15 of 2020/08/15. */
export const shortDayText = (text: string) => text.slice(5);
