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
  private _startTime = 0;
  private _frameCount = 0;
  private _frameRequest = 0;
  private _measurementCount = 0;
  private _workTime = 0;
  private _lastTouchTime = 0;
  private readonly _end = new Timer(settlingTime, () => this._finish());

  start(): void {
    for (const type of ['pointerdown', 'pointermove', 'pointerup']) {
      window.addEventListener(type, () => this._onTouch(), { capture: true, passive: true });
    }
  }

  /** Gives what was recorded since the last call. */
  takeRecords(): FrameRate[] {
    return this._records.splice(0);
  }

  private _onTouch(): void {
    this._lastTouchTime = performance.now();
    // `_finish` prolongs the timer if need be. Doing so at each move of the finger would take time in each frame.
    if (this._end.isActive) return;
    this._startRecord();
    this._frameRequest = requestAnimationFrame(this._onFrame);
    this._end.start();
  }

  private _startRecord(): void {
    this._scene = this.nameScene();
    this._startTime = this._lastTouchTime;
    this._frameCount = 0;
    this._measurementCount = 0;
    this._workTime = 0;
  }

  private readonly _onFrame = (begin: number) => {
    this._frameRequest = requestAnimationFrame(this._onFrame);
    if (this.nameScene() !== this._scene) {
      this._endRecord();
      // The scene that comes in gets a record of its own, as after a touch.
      this._lastTouchTime = performance.now();
      this._startRecord();
      return;
    }
    if (this._frameCount++ % framesPerMeasurement) return;
    // Measures the work on the frame once that is drawn.
    setTimeout(() => {
      this._measurementCount++;
      this._workTime += performance.now() - begin;
    });
  };

  private _finish(): void {
    const sinceTouch = performance.now() - this._lastTouchTime;
    if (sinceTouch < settlingTime) {
      this._end.start(settlingTime - sinceTouch);
      return;
    }
    cancelAnimationFrame(this._frameRequest);
    if (!document.hidden) this._endRecord();
  }

  private _endRecord(): void {
    const time = performance.now() - this._startTime;
    // A scene that is left so soon has too few frames to tell anything.
    if (time < settlingTime) return;
    this._records.push({
      scene: this._scene,
      framesPerSecond: (this._frameCount * 1000) / time,
      workPerFrame: this._measurementCount && this._workTime / this._measurementCount,
    });
  }
}

export const frameRecorder = new FrameRecorder();

/** Gives one record for each scene: the averages of its records, without those in which no frame was drawn. */
export function averageFrameRates(records: FrameRate[]): FrameRate[] {
  const drawnRecords = records.filter((record) => record.framesPerSecond > 0);
  const average = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length;
  return [...new Set(drawnRecords.map((record) => record.scene))].map((scene) => {
    const sceneRecords = drawnRecords.filter((record) => record.scene === scene);
    return {
      scene,
      framesPerSecond: average(sceneRecords.map((record) => record.framesPerSecond)),
      workPerFrame: average(sceneRecords.map((record) => record.workPerFrame)),
    };
  });
}
