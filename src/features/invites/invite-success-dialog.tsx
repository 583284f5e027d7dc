import { CoinsCard } from '~/kit/dialogs/coins-card';
import { KivoRouter } from '~/kit/router/kivo-router';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import type { InviteSuccessData } from '../push/message-manager';

/** Tells how many friends have accepted the learner's invitations, summed up over all unread push messages. */
export class InviteSuccessDialog extends StatefulWidget<{ data: InviteSuccessData[] }> {
  private _open(link: string | undefined) {
    if (link) void KivoRouter.openLink(this, link);
    else routeOf(this)?.close();
  }

  override build() {
    const { data } = this.props;
    const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
    return (
      <CoinsCard
        picture="congratulations"
        title={
          <>
            你已成功邀请了 <em>{sum(data.map(({ inviteNum }) => inviteNum))}</em> 个好友
          </>
        }
        coins={sum(data.map(({ coinNum }) => coinNum))}
        button={data.at(-1)?.button ?? ''}
        onTap={() => this._open(data.findLast(({ schema }) => schema)?.schema)}
      />
    );
  }
}
