import { CoinsCard } from '~/kit/dialogs/coins-card';
import { StatefulWidget } from '~/toolkit/widget';
import { onGetCoinTab } from '../session/scholarship-flow';

/** Offers the coins for the first completed day. It stays until the learner has claimed them or closes it. */
export class FirstCompleteRedPacketDialog extends StatefulWidget<{ coin: number }> {
  private readonly _claim = () => this.act(() => onGetCoinTab(this, true, { isFromDialog: true }));

  override build() {
    return (
      <CoinsCard
        picture="red_packet_bg"
        title="恭喜你完成了今日学习"
        coins={this.props.coin}
        button="立即领取"
        onTap={this._claim}
      />
    );
  }
}
