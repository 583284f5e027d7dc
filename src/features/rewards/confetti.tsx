import { AnimatedCanvas } from '~/toolkit/animation/animated-canvas';
import { AnimationController } from '~/toolkit/animation/controller';
import { lerp } from '~/toolkit/animation/curves';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import styles from './confetti.module.css';

/** Pieces of paper that are thrown, turn over in the air and sail down. */
interface Party {
  width: number;
  height: number;
  seconds: number;
  pieces: Piece[];
}

interface Piece {
  /** Its outline around 0, or the line that it is where it has a thickness. */
  path: string;
  color: string;
  thick?: number;
  /** At even steps of time: where it is, its turn in degrees, how much of its height is seen, and its opacity. */
  places: number[][];
}

const parties = import.meta.glob<Party>('/assets/confetti/*.json', { import: 'default' });

export interface ConfettiProps {
  isFalling: boolean;
  isPaused?: boolean;
  /** Bursts out of the ring in the middle, rather than from both sides. */
  isFromRing?: boolean;
}

/** Falls over the whole page, and is in nobody's way. It is there before it falls, so that it begins on time. */
export class Confetti extends StatefulWidget<ConfettiProps> {
  private readonly _progress = this.own(new AnimationController({ owner: this }));
  private _party: Party | null = null;
  private _outlines: Path2D[] = [];

  override didMount() {
    void this._load();
  }

  private async _load() {
    const name = this.props.isFromRing ? 'ring' : isLandscape() ? 'landscape' : 'portrait';
    const party = await parties[`/assets/confetti/${name}.json`]?.();
    if (!party) throw new Error(`There is no confetti ${name}`);
    this._outlines = party.pieces.map(({ path }) => new Path2D(path));
    this._progress.duration = party.seconds * 1000;
    this.setState(() => {
      this._party = party;
    });
  }

  override didBuild() {
    const { isFalling, isPaused } = this.props;
    if (isPaused) this._progress.stop();
    else if (isFalling && this._party && !this._progress.isAnimating) void this._progress.forward();
  }

  private readonly _paint = (context: CanvasRenderingContext2D) => {
    if (!this._party) return;
    const { width, height, pieces } = this._party;
    const page = windowMetrics.value;
    const scales = [page.width / width, page.height / height];
    const scale = isLandscape() ? Math.min(...scales) : Math.max(...scales);
    context.translate(page.width / 2, page.height / 2);
    context.scale(scale, scale);
    context.translate(-width / 2, -height / 2);
    const stage = context.getTransform();
    for (const [index, { color, thick, places }] of pieces.entries()) {
      const step = this._progress.value * (places.length - 1);
      const from = places[Math.floor(step)] as number[];
      const to = places[Math.ceil(step)] as number[];
      const [x = 0, y = 0, turn = 0, high = 1, opacity = 0] = from.map((value, i) => lerp(value, to[i] as number, step % 1));
      if (!opacity) continue;
      context.setTransform(stage);
      context.translate(x, y);
      context.rotate((turn * Math.PI) / 180);
      context.scale(1, high);
      context.globalAlpha = opacity;
      const outline = this._outlines[index] as Path2D;
      if (thick) {
        context.strokeStyle = color;
        context.lineWidth = thick;
        context.stroke(outline);
      } else {
        context.fillStyle = color;
        context.fill(outline);
      }
    }
    context.globalAlpha = 1;
  };

  override build() {
    const { width, height } = this.follow(windowMetrics);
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
