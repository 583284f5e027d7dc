import { Timer } from '../clock';
import { runGuarded } from '../errors';
import { type ArenaEntry, type ArenaMember, type GestureArenaTeam, gestureArena } from './arena';
import { distance, type Point, type PointerInput, primaryButton, touchSlop } from './pointer';
import { pointerRouter } from './pointer-router';

export interface GesturePosition {
  globalPosition: Point;
}

/** Recognises one kind of gesture. */
export abstract class GestureRecognizer implements ArenaMember {
  /** The team with which this recogniser competes as one member of the arena; null if it competes alone. */
  team: GestureArenaTeam | null = null;

  private readonly _arenaEntries = new Map<number, ArenaEntry>();
  private readonly _trackedPointers = new Set<number>();

  /** Offers this recogniser a pointer that has just come down. */
  addPointer(event: PointerInput): void {
    if (this.isPointerAllowed(event)) this.addAllowedPointer(event);
  }

  protected isPointerAllowed(event: PointerInput): boolean {
    return event.buttons === primaryButton;
  }

  protected abstract addAllowedPointer(event: PointerInput): void;
  protected abstract handleEvent(event: PointerInput): void;
  protected abstract didStopTrackingLastPointer(pointer: number): void;

  acceptGesture(_pointer: number): void {}
  rejectGesture(_pointer: number): void {}

  protected get isTracking(): boolean {
    return this._trackedPointers.size > 0;
  }

  protected startTrackingPointer(pointer: number): void {
    pointerRouter.addHandler(pointer, this._onPointerEvent);
    this._trackedPointers.add(pointer);
    this._arenaEntries.set(pointer, (this.team ?? gestureArena).add(pointer, this));
  }

  protected stopTrackingPointer(pointer: number): void {
    if (!this._trackedPointers.delete(pointer)) return;
    pointerRouter.removeHandler(pointer, this._onPointerEvent);
    if (!this._trackedPointers.size) this.didStopTrackingLastPointer(pointer);
  }

  protected stopTrackingIfPointerNoLongerDown(event: PointerInput): void {
    if (event.type === 'up' || event.type === 'cancel') this.stopTrackingPointer(event.pointer);
  }

  protected resolve(disposition: 'accepted' | 'rejected'): void {
    const entries = [...this._arenaEntries.values()];
    this._arenaEntries.clear();
    for (const entry of entries) entry.resolve(disposition);
  }

  protected resolvePointer(pointer: number, disposition: 'accepted' | 'rejected'): void {
    const entry = this._arenaEntries.get(pointer);
    this._arenaEntries.delete(pointer);
    entry?.resolve(disposition);
  }

  /** Runs a callback that the recogniser was given. An error in it is reported, and the gesture goes on. */
  protected invoke(callback: (() => void) | undefined): void {
    if (callback) runGuarded('pointer', callback);
  }

  dispose(): void {
    this.resolve('rejected');
    for (const pointer of this._trackedPointers) pointerRouter.removeHandler(pointer, this._onPointerEvent);
    this._trackedPointers.clear();
  }

  private readonly _onPointerEvent = (event: PointerInput) => this.handleEvent(event);
}

/** A recogniser that follows a single pointer, which mustn't stray before the gesture is won. */
export abstract class PrimaryPointerGestureRecognizer extends GestureRecognizer {
  protected state: 'ready' | 'possible' | 'defunct' = 'ready';
  protected down: PointerInput | null = null;
  protected isAccepted = false;
  private readonly _deadlineTimer: Timer;

  constructor(
    deadline: number,
    /** Pixels that the pointer may stray once the gesture is won; null if it may go anywhere. */
    private readonly _acceptedSlop: number | null,
  ) {
    super();
    this._deadlineTimer = new Timer(deadline, () => this.didExceedDeadline());
  }

  protected abstract didExceedDeadline(): void;
  protected abstract handlePrimaryPointer(event: PointerInput): void;

  protected override addAllowedPointer(event: PointerInput): void {
    if (this.state !== 'ready') return;
    this.startTrackingPointer(event.pointer);
    this.state = 'possible';
    this.down = event;
    this._deadlineTimer.start();
  }

  protected override handleEvent(event: PointerInput): void {
    const { down } = this;
    if (this.state === 'possible' && down?.pointer === event.pointer) {
      const slop = this.isAccepted ? this._acceptedSlop : touchSlop;
      if (event.type === 'move' && slop !== null && distance(event.position, down.position) > slop) {
        this.resolve('rejected');
        this.stopTrackingPointer(event.pointer);
        return;
      }
      this.handlePrimaryPointer(event);
    }
    this.stopTrackingIfPointerNoLongerDown(event);
  }

  override acceptGesture(pointer: number): void {
    if (pointer !== this.down?.pointer) return;
    this._deadlineTimer.cancel();
    this.isAccepted = true;
  }

  override rejectGesture(pointer: number): void {
    if (pointer !== this.down?.pointer || this.state !== 'possible') return;
    this._deadlineTimer.cancel();
    this.state = 'defunct';
  }

  protected override didStopTrackingLastPointer(): void {
    this._deadlineTimer.cancel();
    this.state = 'ready';
    this.down = null;
    this.isAccepted = false;
  }

  override dispose(): void {
    this._deadlineTimer.cancel();
    super.dispose();
  }
}
