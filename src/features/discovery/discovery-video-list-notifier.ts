import { service } from '~/data/service';
import { load } from '~/kit/pages/load';
import { BaseVideoListNotifier, LoadStatus, LoadType, VideoSource } from '../clips/base-video-list-notifier';

/** The clips of a channel. An answer of the service may also hold clips that are in the list already. */
export class DiscoveryVideoListNotifier extends BaseVideoListNotifier {
  readonly videoSource = VideoSource.DISCOVERY;
  private readonly _requests = new Map<LoadType, Promise<boolean>>();

  constructor(readonly channelId: bigint) {
    super();
  }

  /** A caller that asks for the same while a request is under way gets the answer to that request. */
  override acquireData({ loadType }: { loadType: LoadType }): Promise<boolean> {
    const request =
      this._requests.get(loadType) ?? this._requestClips(loadType).finally(() => this._requests.delete(loadType));
    this._requests.set(loadType, request);
    return request;
  }

  private async _requestClips(loadType: LoadType): Promise<boolean> {
    this.loadStatus = LoadStatus.LOADING;
    const count = loadType === LoadType.FIRST_LOAD ? 20 : 10;
    const { currentPosition } = this;
    const { data, failure } = await load(service.feedList({ channelId: this.channelId, count }));
    this.failure = failure;
    this.loadStatus = data?.cellList.length ? LoadStatus.COMPLETE : LoadStatus.NO_NEW_DATA;
    // If the learner has gone on in the pager meanwhile, new clips go to the end. At the top, they would push another
    // clip to the place that the pager shows.
    const mergeType = this.currentPosition > currentPosition ? LoadType.LOAD_MORE : loadType;
    const hasNewClips = data !== null && this.mergeAndFilterDuplicateData(data.cellList, mergeType);
    if (hasNewClips) this.notifyListeners();
    return hasNewClips;
  }
}
