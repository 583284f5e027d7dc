import type { ReactNode } from 'react';
import { AwardType, type RespOfClockIn } from '~/data/messages';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Timer } from '~/toolkit/clock';
import { ExerciseGoldCompleted } from './exercise-gold-completed';
import { OpeningGiftBox } from './opening-gift-box';

export interface MysteryGiftProps {
  data: RespOfClockIn;
  /** Builds the card, which shows the gift wrapped as long as `isGiftToOpen` is true. */
  children(isGiftToOpen: boolean): ReactNode;
}

/** Opens today's gift on the clock-in path, if there is one, once the page has been in sight for a moment. */
export class MysteryGift extends LifecycleState<MysteryGiftProps> {
  private _isGiftToOpen = isGiftDay(this.props.data);
  private readonly _openTimer = this.own(new Timer(2500, () => this._openGiftBox()));
  /** Shows the gift unwrapped on the card, while the dialog with the open box lies over it. */
  private readonly _unwrapTimer = this.own(
    new Timer(360, () =>
      this.setState(() => {
        this._isGiftToOpen = false;
      }),
    ),
  );

  override initState() {
    super.initState();
    if (this.isInSight) this.onResume();
  }

  protected override onPause() {
    this._openTimer.cancel();
  }

  protected override onResume() {
    // While `_unwrapTimer` runs, the gift has already been opened.
    if (this._isGiftToOpen && !this._unwrapTimer.isActive) this._openTimer.start();
  }

  private _openGiftBox() {
    const { coins, coinTimes } = this.props.data;
    this._unwrapTimer.start();
    const closing = OpeningGiftBox.openingGiftBox(this, coins * Math.max(1, coinTimes), coinTimes);
    void this.find(ExerciseGoldCompleted)?.blurUntil(closing);
  }

  override build() {
    return this.props.children(this._isGiftToOpen);
  }
}

function isGiftDay({ clockInPath, conseClockInDays }: RespOfClockIn): boolean {
  return clockInPath.some(({ pointType, pointDays }) => pointType === AwardType.Gift && pointDays === conseClockInDays);
}
