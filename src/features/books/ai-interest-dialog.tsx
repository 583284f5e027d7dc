import type { SmartTag } from '~/data/messages';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { Picture } from '~/kit/picture';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { whileHeld } from '~/toolkit/gestures/while-held';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import styles from './ai-interest-dialog.module.css';

/** Milliseconds for which a chip stays dark after a tap. */
const pressTime = 150;

export interface AIInterestDialogProps {
  smartTags: readonly SmartTag[];
  /** Takes the learner's new choice. If it gives false, the sheet stays open. */
  interestSelectedOKCallback(smartTags: SmartTag[]): Promise<boolean>;
}

/** Lets the learner choose interests for an AI book. */
export class AIInterestDialog extends StatefulWidget<AIInterestDialogProps> {
  private readonly _chosenTagIds = new Set(
    this.props.smartTags.filter(({ selected }) => selected === 1).map(({ tagId }) => tagId),
  );
  /**
   * The tags as they were when the sheet opened. Empty from the first try to save a choice on: if it fails, nobody
   * knows which choice the service has, and the next one is saved in any case.
   */
  private _savedTags = this.props.smartTags;

  /** Gives the tags with the learner's new choice; undefined if no new one was accepted. */
  static showDialog(context: BuildContext, props: AIInterestDialogProps): Promise<SmartTag[] | undefined> {
    return kivoShowModalBottomSheet<SmartTag[]>(context, {
      builder: () => (
        <WillPopScope onWillPop={() => false}>
          <AIInterestDialog {...props} />
        </WillPopScope>
      ),
    });
  }

  private readonly _confirm = () =>
    this.act(async () => {
      const { smartTags, interestSelectedOKCallback } = this.props;
      const chosen = smartTags.map((tag) => ({ ...tag, selected: Number(this._chosenTagIds.has(tag.tagId)) }));
      const hasChanged = chosen.some(({ selected }, index) => selected !== this._savedTags[index]?.selected);
      this._savedTags = [];
      if (!hasChanged) {
        routeOf(this)?.close();
        return;
      }
      const saving = interestSelectedOKCallback(chosen).catch(() => false);
      if (await ToastUtil.showLoadingWhile(this, saving)) routeOf(this)?.close(chosen);
    });

  private readonly _onSelectedCallback = (tagId: number) => {
    this.setState(() => {
      if (!this._chosenTagIds.delete(tagId)) this._chosenTagIds.add(tagId);
    });
  };

  override build() {
    return (
      <KivoGestureDetector className={styles.card} excludeFromSemantics onTap={() => {}}>
        <header className={styles.head}>
          <h2>选择学习兴趣</h2>
          <KivoGestureDetector className={styles.close} aria-label="关闭" onTap={() => routeOf(this)?.close()}>
            <Picture name="back_close_black" width={28} height={28} />
          </KivoGestureDetector>
        </header>
        <KivoSingleChildScrollView className={styles.scroll ?? ''}>
          <div className={styles.chips}>
            {this.props.smartTags.map((tag) => (
              <AIInterestItem
                key={tag.tagId}
                text={tag.tagText}
                isChosen={this._chosenTagIds.has(tag.tagId)}
                onToggle={() => this._onSelectedCallback(tag.tagId)}
              />
            ))}
          </div>
        </KivoSingleChildScrollView>
        <div className={styles.foot}>
          <KivoCornflowerButton text="我选好了" onPressed={this._confirm} />
        </div>
      </KivoGestureDetector>
    );
  }
}

interface AIInterestItemProps {
  text: string;
  isChosen: boolean;
  onToggle(): void;
}

class AIInterestItem extends StatefulWidget<AIInterestItemProps> {
  private _isPressed = false;

  private _setPressed(isPressed: boolean) {
    this.setState(() => {
      this._isPressed = isPressed;
    });
  }

  private readonly _onTap = () => {
    this.own(
      Timer.run(pressTime, () => {
        this._setPressed(false);
        this.props.onToggle();
      }),
    );
  };

  override build() {
    const { text, isChosen } = this.props;
    return (
      <KivoGestureDetector
        className={[isChosen ? styles.chosen : styles.chip, this._isPressed && styles.pressed].join(' ')}
        role="checkbox"
        aria-checked={isChosen}
        {...whileHeld((isHeld) => this._setPressed(isHeld))}
        onTap={this._onTap}
      >
        {text}
      </KivoGestureDetector>
    );
  }
}
