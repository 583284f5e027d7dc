import { DashLine } from '~/kit/display/dash-line';
import { EmptyPlaceHolder } from '~/kit/display/empty-place-holder';
import { GiftPressCell } from '~/kit/display/gift-press-cell';
import { HighlightKeyWordText } from '~/kit/display/highlight-keyword-text';
import { KivoStackAvatars } from '~/kit/display/stack-avatars';
import { IconWithdrawalCell } from '~/kit/display/withdrawal-cell';
import { BouncingScrollPhysics } from '~/toolkit/scrolling/physics';
import { PinnedHeader } from '~/toolkit/scrolling/pinned-header';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import type { Gallery } from './exhibit';

const longTitle =
  'How to make your own pizza (pizza dough, sauce and all that belongs on a PIZZA) at home in 30 minutes';
const doNothing = () => {};

const bouncing = new BouncingScrollPhysics();
const headerStyle = { height: '100%', padding: '8px 16px', backgroundColor: 'var(--accent)', color: '#fff' };

export default {
  title: 'Display',
  exhibits: [
    {
      name: 'A pinned header that shrinks, in a list that bounces',
      height: 240,
      show: () => (
        <KivoSingleChildScrollView physics={bouncing}>
          <PinnedHeader minExtent={40} maxExtent={100} builder={() => <div style={headerStyle}>十月</div>} />
          {Array.from({ length: 31 }, (_, day) => (
            <p key={String(day)} style={{ padding: '10px 16px' }}>
              {day + 1}日
            </p>
          ))}
        </KivoSingleChildScrollView>
      ),
    },
    {
      name: 'Empty list',
      height: 440,
      show: () => <EmptyPlaceHolder imageAsset="empty_redeem_placeholder" tipText="目前还没有兑换任何礼品" />,
    },
    {
      name: 'Empty list with a way out',
      height: 560,
      show: () => (
        <EmptyPlaceHolder
          imageAsset="empty_income_placeholder"
          tipText="目前还没有任何收入哦"
          showButton
          onButtonTap={doNothing}
        />
      ),
    },
    {
      name: 'Highlighted keyword',
      show: () => (
        <div style={{ padding: 16 }}>
          <HighlightKeyWordText
            data={longTitle}
            keyword="pizza"
            maxLines={2}
            style={{ color: '#3B3C4F', fontSize: 18, fontWeight: 500 }}
          />
        </div>
      ),
    },
    {
      name: 'Withdrawal amounts',
      show: () => (
        <div style={{ display: 'grid', gridTemplateColumns: '1fr 1fr 1fr', gap: 12, padding: 16 }}>
          {[30, 100, 1234].map((value) => (
            <div key={value} style={{ height: 78 }}>
              <IconWithdrawalCell value={value} newUser={value === 30} onPressed={doNothing} />
            </div>
          ))}
        </div>
      ),
    },
    {
      name: 'Gift cells',
      show: () => (
        <div style={{ display: 'flex', justifyContent: 'space-around', padding: 16 }}>
          <GiftPressCell titleText="收支明细" image="my_coin_card_gift_detail" onPressed={doNothing} />
          <GiftPressCell titleText="我的兑换" image="my_coin_card_gift_history" onPressed={doNothing} />
        </div>
      ),
    },
    {
      name: 'Learners',
      dark: true,
      show: () => (
        <div style={{ padding: 16 }}>
          <KivoStackAvatars />
        </div>
      ),
    },
    {
      name: 'Dashed lines',
      show: () => (
        <div style={{ display: 'grid', gap: 12, padding: 16 }}>
          <DashLine />
          <DashLine lineWidth={100} lineColor="var(--accent)" dashDotHeight={2} />
          <DashLine lineWidth={103} lineColor="var(--accent)" dashSpace={4} />
          <DashLine axis="vertical" lineHeight={60} lineColor="var(--accent)" dashDotHeight={5} dashSpace={3} />
        </div>
      ),
    },
  ],
} satisfies Gallery;
