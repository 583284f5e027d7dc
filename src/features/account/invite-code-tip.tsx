import { TrianglePointerWidget } from '~/kit/display/triangle-pointer-widget';
import { Picture } from '~/kit/picture';
import { Timer } from '~/toolkit/clock';
import { pointerRouter } from '~/toolkit/gestures/pointer-router';
import { textWidth } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import styles from './invite-code-tip.module.css';

/**
 * Says, beside the invite code in its field, that the client has found the code and filled it in. It goes after five
 * seconds, or as soon as a finger lifts.
 */
export class InviteCodeTip extends StatefulWidget<{ code: string }> {
  private _isShown = true;

  override initState() {
    this.own(Timer.run(5000, () => this._hide()));
    this.own(
      pointerRouter.addGlobalHandler(({ type }) => {
        if (type === 'up') this._hide();
      }),
    );
  }

  private _hide() {
    this.setState(() => {
      this._isShown = false;
    });
  }

  override build() {
    if (!this._isShown) return null;
    const left = Math.min(40 + textWidth(this.props.code, { fontSize: 16 }), windowMetrics.value.width - 190);
    return (
      <div className={styles.tip} style={{ left }} role="status">
        <TrianglePointerWidget axisDirection="left" backgroundColor="#fff" shadowColor="rgb(50 55 78 / 10%)">
          <p className={styles.text}>
            {'岚宝宝检测到好友邀请码\n已自动填写'}
            <Picture name="mine_smile_face" width={14} height={14} />
          </p>
        </TrianglePointerWidget>
      </div>
    );
  }
}
