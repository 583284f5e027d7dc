import { Timer } from './clock';

/** How smoothly the screen followed a touch. */
export interface FrameRate {
  scene: string;
  framesPerSecond: number;
  /** Milliseconds of work that went into each frame, on average. */
  workPerFrame: number;
}

/** Measuring a frame's work takes time itself, so only one frame in so many is measured. */
const framesPerMeasurement = 10;

/** Milliseconds for which recording goes on after a touch, since what it has set in motion may still move. */
const settlingTime = 1000;

/** Measures the frame rate for a second after each touch, movement or lift of a finger. */
class FrameRecorder {
  /** Names the page on the screen. The navigator sets this. */
  nameScene = () => '';

  private _records: FrameRate[] = [];
  private _scene = '';
  private _begin = 0;
  private _frames = 0;
  private _request = 0;
  private _measurements = 0;
  private _work = 0;
  private _lastTouch = 0;
  private readonly _end = new Timer(settlingTime, () => this._finish());

  start(): void {
    for (const type of ['pointerdown', 'pointermove', 'pointerup']) {
      window.addEventListener(type, () => this._touched(), { capture: true, passive: true });
    }
  }

  /** Gives what was recorded since the last call. */
  take(): FrameRate[] {
    return this._records.splice(0);
  }

  private _touched(): void {
    this._lastTouch = performance.now();
    // `_finish` prolongs the timer if need be. Doing so at each move of the finger would take time in each frame.
    if (this._end.isActive) return;
    this._startRecord();
    this._request = requestAnimationFrame(this._onFrame);
    this._end.start();
  }

  private _startRecord(): void {
    this._scene = this.nameScene();
    this._begin = this._lastTouch;
    this._frames = 0;
    this._measurements = 0;
    this._work = 0;
  }

  private readonly _onFrame = (begin: number) => {
    this._request = requestAnimationFrame(this._onFrame);
    if (this.nameScene() !== this._scene) {
      this._endRecord();
      // The scene that comes in gets a record of its own, as after a touch.
      this._lastTouch = performance.now();
      this._startRecord();
      return;
    }
    if (this._frames++ % framesPerMeasurement) return;
    // Measures the work on the frame once that is drawn.
    setTimeout(() => {
      this._measurements++;
      this._work += performance.now() - begin;
    });
  };

  private _finish(): void {
    const sinceTouch = performance.now() - this._lastTouch;
    if (sinceTouch < settlingTime) {
      this._end.start(settlingTime - sinceTouch);
      return;
    }
    cancelAnimationFrame(this._request);
    if (!document.hidden) this._endRecord();
  }

  private _endRecord(): void {
    const time = performance.now() - this._begin;
    // A scene that is left so soon has too few frames to tell anything.
    if (time < settlingTime) return;
    this._records.push({
      scene: this._scene,
      framesPerSecond: (this._frames * 1000) / time,
      workPerFrame: this._measurements && this._work / this._measurements,
    });
  }
}

export const frameRecorder = new FrameRecorder();

/** Gives one record for each scene: the averages of its records, without those in which no frame was drawn. */
export function averageFrameRates(records: FrameRate[]): FrameRate[] {
  const drawn = records.filter((record) => record.framesPerSecond > 0);
  const average = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
  return [...new Set(drawn.map((record) => record.scene))].map((scene) => {
    const same = drawn.filter((record) => record.scene === scene);
    return {
      scene,
      framesPerSecond: average(same.map((record) => record.framesPerSecond)),
      workPerFrame: average(same.map((record) => record.workPerFrame)),
    };
  });
}
