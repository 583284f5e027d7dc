import type { AnimationItem } from 'lottie-web';
import { type CSSProperties, createRef } from 'react';
import { AnimationController } from '~/toolkit/animation/controller';
import { StatefulWidget } from '~/toolkit/widget';

/** A file holds any number of animations: each is a range of its frames, marked with a name. */
interface AnimationFile {
  /** Frames a second. */
  fr: number;
  markers: Marker[];
}

/** An animation of the file: its name, its first frame, and the number of its frames. */
interface Marker {
  cm: string;
  tm: number;
  dr: number;
}

const fileLoaders = import.meta.glob<AnimationFile>('/assets/animations/*.json', { import: 'default' });

export interface VectorAnimationProps {
  /** The name of the file without its ending. */
  file: string;
  /** The animation's name in the file. When it changes, the new animation starts. */
  animation: string;
  loop?: boolean;
  isPaused?: boolean;
  /** Called with the name of an animation that has come to its end. */
  onCompleted?: (animation: string) => void;
  /** How the picture lies in its box, as in the SVG attribute of this name. */
  preserveAspectRatio?: string;
  width?: number | string;
  height?: number | string;
  className?: string | undefined;
  style?: CSSProperties;
}

/** An animated drawing. The code that plays such drawings is loaded when the first one is shown. */
export class VectorAnimation extends StatefulWidget<VectorAnimationProps> {
  private readonly _box = createRef<HTMLDivElement>();
  private readonly _progress = this.own(new AnimationController({ owner: this }));
  private _animationItem: AnimationItem | null = null;
  private _fileContent: AnimationFile | null = null;
  private _marker: Marker = { cm: '', tm: 0, dr: 0 };

  override didMount() {
    this._progress.addListener(() => this._draw());
    void this._load();
  }

  override didUpdateWidget({ file, animation, isPaused }: VectorAnimationProps) {
    if (file !== this.props.file) void this._load();
    else if (animation !== this.props.animation) this._play(0);
    else if (isPaused !== this.props.isPaused) this._play(this._progress.value);
  }

  override dispose() {
    this._animationItem?.destroy();
  }

  private async _load() {
    const { file, preserveAspectRatio = 'xMidYMid meet' } = this.props;
    const loadFile = fileLoaders[`/assets/animations/${file}.json`];
    if (!loadFile) throw new Error(`There is no animation ${file}`);
    const [{ default: player }, content] = await Promise.all([
      import('lottie-web/build/player/lottie_light'),
      loadFile(),
    ]);
    if (!this.mounted || file !== this.props.file) return;
    this._animationItem?.destroy();
    this._fileContent = content;
    this._animationItem = player.loadAnimation({
      container: this._box.current as HTMLDivElement,
      // Gives the player a copy, since it changes its data.
      animationData: structuredClone(content),
      autoplay: false,
      rendererSettings: { preserveAspectRatio },
    });
    this._play(0);
  }

  private _play(from: number) {
    if (!this._fileContent) return;
    const { file, animation, loop, isPaused } = this.props;
    const marker = this._fileContent.markers.find(({ cm }) => cm === animation);
    if (!marker) throw new Error(`The file ${file} has no animation ${animation}`);
    this._marker = marker;
    this._progress.duration = (marker.dr / this._fileContent.fr) * 1000;
    this._progress.value = from;
    this._draw();
    if (isPaused) return;
    if (loop) this._progress.repeat();
    else void this._progress.forward().then((isDone) => isDone && this.props.onCompleted?.(animation));
  }

  private _draw() {
    const { tm, dr } = this._marker;
    // Stops just before the end, where the next animation of the file begins.
    this._animationItem?.goToAndStop(tm + Math.min(this._progress.value * dr, dr - 0.01), true);
  }

  override build() {
    const { className, style, width, height } = this.props;
    return <div ref={this._box} aria-hidden className={className} style={{ width, height, ...style }} />;
  }
}
