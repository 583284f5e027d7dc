import { AnimatedCanvas } from '~/toolkit/animation/animated-canvas';
import { AnimationController } from '~/toolkit/animation/controller';
import { lerp } from '~/toolkit/animation/curves';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import styles from './confetti.module.css';

/** Pieces of paper that are thrown, turn over in the air and sail down. */
interface ConfettiAnimation {
  width: number;
  height: number;
  seconds: number;
  pieces: Piece[];
}

interface Piece {
  /** An SVG path around 0: the outline of the piece, or a line if the piece has a thickness. */
  path: string;
  color: string;
  thick?: number;
  /** The poses of the piece, at equal intervals of time. */
  places: Pose[];
}

/** The position of a piece, its turn in degrees, its height as it turns over (1 is its full height), its opacity. */
type Pose = [x: number, y: number, turn: number, height: number, opacity: number];

const animationFiles = import.meta.glob<ConfettiAnimation>('/assets/confetti/*.json', { import: 'default' });

export interface ConfettiProps {
  isFalling: boolean;
  isPaused?: boolean;
  /** Whether the confetti bursts out of the middle of the page, and not from both sides. */
  isFromRing?: boolean;
}

/** Confetti over the whole page. Taps go through it. It loads as soon as it is built, so that it can fall on time. */
export class Confetti extends StatefulWidget<ConfettiProps> {
  private readonly _progress = this.own(new AnimationController({ owner: this }));
  private _animation: ConfettiAnimation | null = null;
  private _outlines: Path2D[] = [];

  override didMount() {
    void this._load();
  }

  private async _load() {
    const name = this.props.isFromRing ? 'ring' : isLandscape() ? 'landscape' : 'portrait';
    const animation = await animationFiles[`/assets/confetti/${name}.json`]?.();
    if (!animation) throw new Error(`There is no confetti ${name}`);
    this._outlines = animation.pieces.map(({ path }) => new Path2D(path));
    this._progress.duration = animation.seconds * 1000;
    this.setState(() => {
      this._animation = animation;
    });
  }

  override didBuild() {
    const { isFalling, isPaused } = this.props;
    if (isPaused) this._progress.stop();
    else if (isFalling && this._animation && !this._progress.isAnimating) void this._fall();
  }

  /** Lets the confetti fall, then removes its canvas: as large as the page, that takes some megabytes of memory. */
  private async _fall() {
    if (!(await this._progress.forward())) return;
    this.setState(() => {
      this._animation = null;
    });
  }

  private readonly _paint = (context: CanvasRenderingContext2D) => {
    if (!this._animation) return;
    const { width, height, pieces } = this._animation;
    const page = windowMetrics.value;
    const scales = [page.width / width, page.height / height];
    const scale = isLandscape() ? Math.min(...scales) : Math.max(...scales);
    context.translate(page.width / 2, page.height / 2);
    context.scale(scale, scale);
    context.translate(-width / 2, -height / 2);
    context.lineCap = 'round';
    for (const [index, piece] of pieces.entries()) this._paintPiece(context, piece, this._outlines[index] as Path2D);
  };

  private _paintPiece(context: CanvasRenderingContext2D, { color, thick, places }: Piece, outline: Path2D) {
    const step = this._progress.value * (places.length - 1);
    const [from, to] = [places[Math.floor(step)], places[Math.ceil(step)]] as [Pose, Pose];
    const at = (part: 0 | 1 | 2 | 3 | 4) => lerp(from[part], to[part], step % 1);
    context.save();
    context.translate(at(0), at(1));
    context.rotate((at(2) * Math.PI) / 180);
    context.scale(1, at(3));
    context.globalAlpha = at(4);
    if (thick) {
      context.strokeStyle = color;
      context.lineWidth = thick;
      context.stroke(outline);
    } else {
      context.fillStyle = color;
      context.fill(outline);
    }
    context.restore();
  }

  override build() {
    const { width, height } = this.follow(windowMetrics);
    if (!this._animation) return null;
    return (
      <AnimatedCanvas
        className={styles.confetti}
        animations={[this._progress]}
        width={width}
        height={height}
        paint={this._paint}
      />
    );
  }
}
