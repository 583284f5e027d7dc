import type { ReactNode } from 'react';
import { type Equipment, EquipmentStatus, type Order, type Product } from '~/data/messages';
import { AdvancedImage } from '~/kit/advanced-image';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { DateUtils } from '~/toolkit/date-utils';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './offer-cells.module.css';

export function priceOf({ isDiscount, discountPrice, coinPrice }: Product | Equipment): number {
  return isDiscount === 1 ? discountPrice : coinPrice;
}

/** A gift that can be had for coins. */
export function ProductCell({ product, onTap }: { product: Product; onTap(): void }) {
  const { displayTitle, picUrl, isDiscount, discountRemainDays, discountDesc } = product;
  return (
    <OfferCell
      title={displayTitle}
      picture={picUrl}
      cover={
        isDiscount === 1 && (
          <>
            <Picture name="product_on_sale_icon" className={styles.onSale} />
            <p className={styles.band}>优惠还剩{discountRemainDays}天</p>
          </>
        )
      }
      tag={discountDesc && <span className={styles.tag}>{discountDesc}</span>}
      foot={<Price coins={priceOf(product)} />}
      onTap={onTap}
    />
  );
}

/** A gift that the learner has ordered. */
export function OrderCell({ order: { product, createTime }, onTap }: { order: Order; onTap(): void }) {
  const date = DateUtils.apiDayFormat(new Date(Number(createTime) * 1000));
  return (
    <OfferCell
      title={product?.displayTitle}
      picture={product?.picUrl}
      foot={<span className={styles.date}>兑换于{date}</span>}
      onTap={onTap}
    />
  );
}

const buttonTexts: Record<EquipmentStatus, string> = {
  [EquipmentStatus.EquipmentNotPay]: '兑换',
  [EquipmentStatus.EquipmentUsing]: '去查看',
  [EquipmentStatus.EquipmentExpired]: '去续费',
};

/** A study aid, such as word roots. */
export function EquipmentCell({ equipment, onTap }: { equipment: Equipment; onTap(): void }) {
  const { displayTitle, picUrl, discountDesc, status, isFree } = equipment;
  const isOffer = status === EquipmentStatus.EquipmentNotPay;
  return (
    <OfferCell
      title={displayTitle}
      picture={picUrl}
      tag={discountDesc && <span className={isOffer ? styles.tag : styles.note}>{discountDesc}</span>}
      foot={<Price coins={priceOf(equipment)} />}
      button={isFree ? '去查看' : buttonTexts[status]}
      onTap={onTap}
    />
  );
}

interface OfferCellProps {
  title: string | undefined;
  picture: string | undefined;
  cover?: ReactNode;
  tag?: ReactNode;
  foot: ReactNode;
  button?: string;
  onTap(): void;
}

/** A row with a picture, a title and a button. A tap anywhere on the row does what the button does. */
function OfferCell({ title, picture, cover, tag, foot, button = '兑换', onTap }: OfferCellProps) {
  return (
    <KivoGestureDetector className={styles.row} excludeFromSemantics onTap={onTap}>
      <div className={styles.cover}>
        {picture && (
          <AdvancedImage url={`${picture}~252x348.png`} width={84} height={116} fit="cover" useFadeAnimation={false} />
        )}
        {cover}
      </div>
      <div className={styles.column}>
        <h3 className={styles.title}>{title}</h3>
        {tag}
        <div className={styles.foot}>
          {foot}
          <KivoCornflowerButton text={button} width={68} height={32} fontSize={14} onPressed={onTap} />
        </div>
      </div>
    </KivoGestureDetector>
  );
}

export function Price({ coins, size = 16 }: { coins: number | bigint | string; size?: number }) {
  return (
    <span className={styles.price} style={{ fontSize: size }}>
      {String(coins)}
      <Picture name="gold_coin" width={size} height={size} />
    </span>
  );
}
