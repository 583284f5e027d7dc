const months = ['一', '二', '三', '四', '五', '六', '七', '八', '九', '十', '十一', '十二'];
const weekdays = ['日', '一', '二', '三', '四', '五', '六'];

/** Labels for the wheels of dates and times, and for the menu of a text field. */
export const ZhCupertinoLocalizations = {
  datePickerYear: (year: number) => String(year),
  datePickerMonth: (month: number) => `${months[month - 1]}月`,
  datePickerDayOfMonth: (day: number) => String(day),
  /** Weekday, month and day: "二 一 5 " */
  datePickerMediumDate: (date: Date) =>
    `${weekdays[date.getDay()]} ${months[date.getMonth()]} ${String(date.getDate()).padEnd(2)}`,
  datePickerHour: (hour: number) => String(hour),
  datePickerHourSemanticsLabel: (hour: number) => `${hour} o'clock`,
  datePickerMinute: (minute: number) => String(minute).padStart(2, '0'),
  datePickerMinuteSemanticsLabel: (minute: number) => `${minute} 分钟`,
  datePickerDateOrder: ['month', 'day', 'year'],
  datePickerDateTimeOrder: ['date', 'time', 'dayPeriod'],
  anteMeridiemAbbreviation: 'AM',
  postMeridiemAbbreviation: 'PM',
  todayLabel: '今天',
  cutButtonLabel: 'Cut',
  copyButtonLabel: 'Copy',
  pasteButtonLabel: 'Paste',
  selectAllButtonLabel: 'Select All',
} as const;
