import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { WebUtil } from '../web/web-util';
import styles from './agreement-row.module.css';

/** A box to tick, beside the names of what the learner agrees to. */
export class AgreementRow extends StatefulWidget<{ isChecked: boolean; onTap(): void }> {
  override build() {
    const { isChecked, onTap } = this.props;
    return (
      <div className={styles.row}>
        <KivoGestureDetector
          className={styles.box}
          role="checkbox"
          aria-checked={isChecked}
          aria-label="同意用户协议和隐私政策"
          onTap={onTap}
        >
          <Picture name={isChecked ? 'mine_selected_box' : 'mine_unselected_box'} width={18} height={18} />
        </KivoGestureDetector>
        <div className={styles.text}>
          我已阅读并同意
          <KivoGestureDetector className={styles.link} role="link" onTap={() => WebUtil.jumpToUserAgreement(this)}>
            {' 用户协议 '}
          </KivoGestureDetector>
          和
          <KivoGestureDetector className={styles.link} role="link" onTap={() => WebUtil.jumpToUserPrivacy(this)}>
            {' 隐私政策 '}
          </KivoGestureDetector>
        </div>
      </div>
    );
  }
}
