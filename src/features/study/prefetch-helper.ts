import type { RespOfNextStudyUnit } from '~/data/messages';
import { StudyVerdicts } from './study-verdicts';
import type { VideoStudyDataWrapper } from './video-study-data-wrapper';

/**
 * Asks for the unit that follows a word. A page that is built again while its request is under way, or before it has
 * used the answer, gets the same answer.
 */
export class PrefetchHelper {
  private _lastFetch: { previous: VideoStudyDataWrapper | null; answer: Promise<RespOfNextStudyUnit | null> } | null =
    null;

  /**
   * Gives the unit that follows `previous`, or null if no usable answer came. `taskType` is the kind of unit that the
   * service has announced.
   */
  loadingData(previous: VideoStudyDataWrapper | null, taskType: number): Promise<RespOfNextStudyUnit | null> {
    if (this._lastFetch?.previous !== previous) this.clearCache();
    this._lastFetch ??= { previous, answer: this._fetchNextStudyUnit(previous, taskType) };
    return this._lastFetch.answer;
  }

  private async _fetchNextStudyUnit(
    previous: VideoStudyDataWrapper | null,
    reqTaskType: number,
  ): Promise<RespOfNextStudyUnit | null> {
    const response = await StudyVerdicts.askForNext({ reqTaskType }, previous);
    if (!response) this.clearCache();
    return response;
  }

  clearCache(): void {
    this._lastFetch = null;
  }
}
