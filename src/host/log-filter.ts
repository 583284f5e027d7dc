import { clock } from '~/toolkit/clock';
import { generateMd5 } from '~/toolkit/md5';

const quietInterval = 1000;

/** Finds the repeats among the reported errors. After a second without errors, all count as new again. */
class LogFilter {
  private readonly _counts = new Map<string, number>();
  private _lastReportTime = clock.now();

  /** Whether this report is a repeat. */
  filter(report: string): boolean {
    const now = clock.now();
    if (now - this._lastReportTime >= quietInterval) {
      this._counts.clear();
      console.log('#### NEW LOGS: ####');
    }
    this._lastReportTime = now;

    const digest = generateMd5(report);
    const count = (this._counts.get(digest) ?? 0) + 1;
    this._counts.set(digest, count);
    console.log(count > 1 ? `#### REPEAT ${digest} ${count} times ####` : `#### NEW ${digest} ####`);
    return count > 1;
  }
}

export const logFilter = new LogFilter();
