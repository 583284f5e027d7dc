import type { MessageInitShape } from '@bufbuild/protobuf';
import type { CellSchema, SubtitleSchema } from '~/data/messages';
import type { HostMap, HostValue } from '~/host/port';
import type { TestClient } from '~/kit/client.testing';

const channel = 'vantel.io/videoPlayer';

interface Player {
  id: number;
  /** The `vid` of the clip. */
  clip: string;
  position: number;
  isPlaying: boolean;
}

/** The players of a phone. Their clips are ten seconds long, and don't move on by themselves. */
export class ClipPhone {
  /** What the client has had the players do, such as "a goes to 2000". "a goes" means that it gave back a's player. */
  readonly heard: string[] = [];
  private readonly _players: Player[] = [];

  constructor(private readonly _client: TestClient) {
    const on = (method: string, act: (player: Player, args: HostMap) => HostValue) => {
      _client.host.answers[`${channel} ${method}`] = (args) => act(this._playerOf(args as HostMap), args as HostMap);
    };
    _client.host.answers[`${channel} create`] = (args) => {
      const id = this._players.length + 1;
      this._players.push({ id, clip: String((args as HostMap).videoId), position: 0, isPlaying: false });
      setTimeout(() => this._emit(id, { event: 'initialized', duration: 10_000 }), 10);
      return { textureId: id, isSystemPlayer: false };
    };
    on('play', (player) => this._play(player));
    on('playWithStartTime', (player, { location }) => this._play(player, Number(location)));
    on('seekTo', (player, { location }) => {
      player.position = Number(location);
      this.heard.push(`${player.clip} goes to ${player.position}`);
      return true;
    });
    on('position', ({ position }) => position);
    on('pause', (player) => {
      player.isPlaying = false;
      this.heard.push(`${player.clip} pauses`);
      this._emit(player.id, { event: 'playbackState', state: 'paused' });
      return null;
    });
    on('dispose', (player) => {
      player.isPlaying = false;
      this.heard.push(`${player.clip} goes`);
      return null;
    });
  }

  get playing(): string[] {
    return this._players.filter(({ isPlaying }) => isPlaying).map(({ clip }) => clip);
  }

  private _playerOf({ textureId }: HostMap): Player {
    return this._players[Number(textureId) - 1] as Player;
  }

  private _play(player: Player, position = player.position) {
    player.position = position;
    player.isPlaying = true;
    this.heard.push(position ? `${player.clip} plays from ${position}` : `${player.clip} plays`);
    this._emit(player.id, { event: 'playbackState', state: 'playing' });
    return 0;
  }

  private _emit(id: number, event: HostMap) {
    this._client.host.emit(`${channel}/videoEvents${id}`, event);
  }

  /** Moves the named clip to a position in milliseconds; without a name, the clip that got the latest player. */
  move(position: number, clip = this._players.at(-1)?.clip): void {
    const player = this._players.findLast((other) => other.clip === clip) as Player;
    player.position = position;
  }

  end(): void {
    const player = this._players.at(-1) as Player;
    player.position = 0;
    this._emit(player.id, { event: 'playbackState', state: 'stopped' });
    this._emit(player.id, { event: 'completed', isLoop: false });
  }
}

type Line = MessageInitShape<typeof SubtitleSchema>;

/** Lines of subtitles. One begins every two seconds. */
export const linesOf = (...texts: string[]): Line[] =>
  texts.map((source, index) => ({
    beginTime: 2000 * index,
    endTime: 2000 * index + 1900,
    source,
    target: `${source}？`,
  }));

/** A clip of a list, as the service sends it. */
export function cellOf(vid: string, subtitles: Line[] = []): MessageInitShape<typeof CellSchema> {
  const itemMeta = { vid, title: `title of ${vid}`, duration: 10_000 };
  const context = encodeURIComponent(JSON.stringify({ group_id: '12', channel_id: 3 }));
  const itemInfo = { itemMeta, itemSchema: `x://detail?gd_ext_json=${context}`, itemExtra: { playCount: 19_999 } };
  const share = { title: vid, thumbUrl: 'thumb', pageUrl: 'page' };
  return { cellType: 1, itemCell: { cellId: vid, itemInfo, itemDetail: { itemMeta, subtitles }, share } };
}
