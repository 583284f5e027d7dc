import { User } from '~/data/user';
import { retryTime } from '~/kit/pages/load';
import { delay } from '~/toolkit/clock';
import { ChangeNotifier } from '~/toolkit/notifier';
import { LoadType } from '../clips/base-video-list-notifier';
import { SearchVideoListNotifier } from './search-video-list-notifier';

/** The last search that the learner has submitted, and its result. */
export class SubmittedSearch extends ChangeNotifier {
  readonly videoListNotifier = new SearchVideoListNotifier();
  state: 'none' | 'loading' | 'answered' | 'failed' = 'none';
  private _keyword = '';
  private _request: Promise<boolean> | null = null;
  private readonly _stopFollowing = User.instance.learnerNotifier.subscribe(() => {
    if (this.state !== 'none') void this.videoListNotifier.refreshWords();
  });

  constructor(private readonly _entryFrom = '') {
    super();
  }

  async search(keyword: string, { leastTime = 0 } = {}): Promise<void> {
    this._keyword = keyword;
    const request = this.videoListNotifier.search(keyword, LoadType.FIRST_LOAD, { entryFrom: this._entryFrom });
    this._setRequest(request, 'loading');
    const [isAnswered] = await Promise.all([request, delay(leastTime)]);
    if (request === this._request) this._setRequest(request, isAnswered ? 'answered' : 'failed');
  }

  readonly retry = (): void => void this.search(this._keyword, { leastTime: retryTime });

  /** Forgets the search. If its answer is still to come, it won't be shown. */
  clear(): void {
    if (this.state !== 'none') this._setRequest(null, 'none');
  }

  private _setRequest(request: Promise<boolean> | null, state: SubmittedSearch['state']) {
    this._request = request;
    this.state = state;
    this.notifyListeners();
  }

  override dispose(): void {
    this._stopFollowing();
    super.dispose();
  }
}
