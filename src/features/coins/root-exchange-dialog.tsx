import type { MorphemePrice, RespOfEquipmentList } from '~/data/messages';
import { serviceChanges } from '~/data/service-changes';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { getNotchBottomPadding } from '~/toolkit/notch';
import { StatefulWidget } from '~/toolkit/widget';
import { purse } from '../tasks/purse';
import styles from './root-exchange-dialog.module.css';

/** Asks for how many days the learner wants to buy a study aid. The sheet closes with the chosen price. */
export class RootExchangeDialog extends StatefulWidget<{ info: RespOfEquipmentList }> {
  private _tappedPrice: MorphemePrice | null = null;

  override initState() {
    this.own(serviceChanges.coins.subscribe(() => void purse.catchUp()));
  }

  private _choose(price: MorphemePrice) {
    this.setState(() => {
      this._tappedPrice = price;
    });
  }

  /** The tapped price, or else the first that the learner can pay. The balance may change while the sheet is open. */
  private get _chosenPrice(): MorphemePrice | undefined {
    const payable = this.props.info.priceList.filter(({ coins }) => purse.canPay(coins));
    return payable.find((price) => price === this._tappedPrice) ?? payable[0];
  }

  override build() {
    this.follow(purse);
    const chosenPrice = this._chosenPrice;
    return (
      <KivoGestureDetector
        className={styles.card}
        style={{ marginBottom: getNotchBottomPadding(16) }}
        excludeFromSemantics
        onTap={() => {}}
      >
        <header className={styles.header}>
          <h2>词根助记</h2>
          <p>
            奖学金余额：{purse.coins}
            <Picture name="gold_coin" width={16} height={16} />
          </p>
          <KivoGestureDetector className={styles.close} aria-label="关闭" onTap={() => routeOf(this)?.close()}>
            <Picture name="back_close_black" width={28} height={28} />
          </KivoGestureDetector>
        </header>
        {this.props.info.priceList.map((price) => this._buildPrice(price))}
        <div className={styles.foot}>
          <KivoCornflowerButton
            text="确定兑换"
            isEnabled={chosenPrice !== undefined}
            onPressed={() => routeOf(this)?.close(chosenPrice)}
          />
        </div>
      </KivoGestureDetector>
    );
  }

  private _buildPrice(price: MorphemePrice) {
    const isAffordable = purse.canPay(price.coins);
    const isChosen = price === this._chosenPrice;
    return (
      <KivoGestureDetector
        key={price.id}
        className={styles.row}
        role="radio"
        aria-checked={isChosen}
        aria-label={`${price.addDays}天`}
        onTap={() => isAffordable && this._choose(price)}
      >
        <span className={styles.days}>{price.addDays}天</span>
        <span className={styles.price}>
          {String(price.coins)}
          <Picture name="gold_coin" width={16} height={16} />
          {price.desc && <em className={styles.tag}>{price.desc}</em>}
        </span>
        {isAffordable ? (
          <Picture name={isChosen ? 'checkbox_checked_icon' : 'checkbox_default_icon'} width={20} height={20} />
        ) : (
          <span className={styles.missing}>余额不足</span>
        )}
      </KivoGestureDetector>
    );
  }
}
