import { service } from '~/data/service';
import { load } from '~/kit/pages/load';
import { BaseVideoListNotifier, LoadStatus, LoadType, VideoSource } from '../clips/base-video-list-notifier';

/** The clips of a channel. The service gives others each time, and now and then one that is there already. */
export class DiscoveryVideoListNotifier extends BaseVideoListNotifier {
  readonly videoSource = VideoSource.DISCOVERY;
  private readonly _requests = new Map<LoadType, Promise<boolean>>();

  constructor(readonly channelId: bigint) {
    super();
  }

  /** Who asks for the same while it is on its way waits for the same answer. */
  override acquireData({ loadType }: { loadType: LoadType }): Promise<boolean> {
    const request =
      this._requests.get(loadType) ?? this._request(loadType).finally(() => this._requests.delete(loadType));
    this._requests.set(loadType, request);
    return request;
  }

  private async _request(loadType: LoadType): Promise<boolean> {
    this.loadStatus = LoadStatus.LOADING;
    const count = loadType === LoadType.FIRST_LOAD ? 20 : 10;
    const { currentPosition } = this;
    const { data, failure } = await load(service.feedList({ channelId: this.channelId, count }));
    this.failure = failure;
    this.loadStatus = data?.cellList.length ? LoadStatus.COMPLETE : LoadStatus.NO_NEW_DATA;
    // On top they would take the place of a clip to which the learner has gone meanwhile.
    const place = this.currentPosition > currentPosition ? LoadType.LOAD_MORE : loadType;
    const isNew = data !== null && this.mergeAndFilterDuplicateData(data.cellList, place);
    if (isNew) this.notifyListeners();
    return isNew;
  }
}
