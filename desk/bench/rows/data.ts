import { fastPhoneSpeed, type Row } from '../phone';

/** The entries of a row whose figure a function of the data page measures and returns. */
function onDataPage(name: string, count: number): Pick<Row, 'path' | 'phone' | 'measure'> {
  return {
    path: '/desk/bench/data.html',
    phone: { speed: fastPhoneSpeed },
    async measure({ page }) {
      await page.waitForFunction((wanted) => wanted in window, name);
      return { value: await page.evaluate<number>(`window.${name}(${count})`) };
    },
  };
}

export const dataRows: Row[] = [
  {
    name: "data: the client's own share of a request",
    unit: 'ms',
    limit: 1,
    ...onDataPage('sendRequests', 200),
  },
  {
    name: 'data: a page of 300 new words decoded',
    unit: 'ms',
    limit: 5,
    ...onDataPage('decodeWords', 300),
  },
  {
    name: 'data: 650 new words downloaded and stored',
    unit: 'ms',
    limit: 600,
    ...onDataPage('downloadWords', 650),
  },
  {
    name: 'data: the alphabetical list of 5,000 new words',
    unit: 'ms',
    limit: 250,
    ...onDataPage('listWords', 5000),
  },
];
