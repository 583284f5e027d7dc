/** What is shown as the mascot's eyes. */
export enum BlinkStage {
  eye,
  star,
  heart,
}

interface AnimationLayer {
  /** The name of its file, which holds all its animations. */
  file: string;
  appear: string;
  disappear: string;
  /** The animations, which play in turn. `time` is added to the pause after each, in milliseconds. */
  animations: readonly [name: string, time: number][];
}

const { eye, star, heart } = BlinkStage;

const layers: Record<BlinkStage, AnimationLayer> = {
  [eye]: {
    file: 'blink_eye',
    appear: 'blink-appear',
    disappear: 'blink-disappear',
    animations: [
      ['blink-01', 483],
      ['blink-03', 1833],
      ['blink-02', 566],
      ['blink-04', 2033],
    ],
  },
  [star]: {
    file: 'blink_star',
    appear: 'star-appear',
    disappear: 'star-disappear',
    animations: [['star-02', 1150]],
  },
  [heart]: {
    file: 'blink_heart',
    appear: 'heart-appear',
    disappear: 'heart-disappear',
    animations: [['heart-02', 400]],
  },
};

const appearTime = 250;

/** Chooses the mascot's next animation. The eyes go on for ever; after stars or hearts, they come back. */
export class AnimationLayerController {
  current = layers[eye];
  /** The layer that disappears while `current` appears. */
  previous: AnimationLayer | null = null;
  /** The stage last asked for. */
  private _stage = eye;
  private _playCount = 0;

  private get _animation(): readonly [name: string, time: number] {
    const { appear, animations } = this.current;
    const isAppearing = this._playCount === 0;
    const step = animations[(this._playCount - 1) % animations.length];
    return isAppearing || !step ? [appear, appearTime] : step;
  }

  get animationName(): string {
    return this._animation[0];
  }

  get animationTime(): number {
    return this._animation[1];
  }

  next(): void {
    this._playCount++;
    if (this.current !== layers[eye] && this._playCount > this.current.animations.length) this._changeLayer(eye);
  }

  /** Changes to a stage. False if it is the one that was last asked for: it isn't shown a second time. */
  changeStage(stage: BlinkStage): boolean {
    if (stage === this._stage) return false;
    this._stage = stage;
    this._changeLayer(stage);
    return true;
  }

  private _changeLayer(stage: BlinkStage): void {
    this.previous = this.current;
    this.current = layers[stage];
    this._playCount = 0;
  }
}
