import type { ReactNode } from 'react';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { deployment } from '~/host/deployment';
import { AdvancedImage } from '~/kit/advanced-image';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { clock } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { useReading } from '~/toolkit/notifier';
import { ListView } from '~/toolkit/scrolling/list-view';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import styles from './feed-back-detail.module.css';
import { FeedBackImage } from './feed-back-image';
import { type Conversation, feedbackList } from './feedback-service';
import { saveLatestId } from './new-reply';

const physics = new ClampingScrollPhysics();
const mostEntries = 500;

/** The conversation between the learner and the service: what was reported, and what was answered. */
export class FeedBackDetail extends KivoRequestPageState<object, Conversation> {
  protected override get title() {
    return '用户反馈';
  }

  protected override async createRequestFuture() {
    const conversation = await feedbackList(mostEntries);
    const latest = conversation?.entries[0];
    // A learner who left before the conversation came has not seen it.
    if (latest && this.mounted) void saveLatestId(latest.id);
    return conversation;
  }

  private readonly _openReportForm = async (hasEntries: boolean) => {
    if (hasEntries) AppLogUtil.onEventV3('enter_page', { content: 'my_feedback', enter_from: 'to_feedback' });
    await KivoRouter.navigatorPushBySchema(this, '//feedback');
    this.refreshPage({ showLoading: false });
  };

  private readonly _showImage = (imagePath: string) =>
    void KivoRouter.navigatorPushByWidget(this, <FeedBackImage imagePath={imagePath} />);

  protected override buildResponseWidget(conversation: Conversation) {
    const rows = rowsOf(conversation, this._showImage);
    const hasEntries = conversation.entries.length > 0;
    return (
      <div className={styles.page}>
        {hasEntries ? (
          <ListView
            className={styles.entries ?? ''}
            physics={physics}
            padding="0 12px"
            itemCount={rows.length}
            itemBuilder={(index) => rows[index]}
          />
        ) : (
          <p className={styles.empty}>暂时还没有反馈哦！</p>
        )}
        <div className={styles.bar}>
          <KivoGestureDetector className={styles.write} onTap={() => this._openReportForm(hasEntries)}>
            <Picture name="feedback_write_icon" width={24} height={24} />
            新增反馈
          </KivoGestureDetector>
        </div>
      </div>
    );
  }
}

/** The greeting, if there is one, and then the entries from the oldest on, each under its time if that is known. */
function rowsOf({ greeting, entries }: Conversation, showImage: (address: string) => void): ReactNode[] {
  const rows: ReactNode[] = [];
  if (greeting !== null) {
    rows.push(
      <Message isReply>
        <Bubble text={greeting} />
      </Message>,
    );
  }
  for (const { time, isReply, content, imageUrl } of [...entries].reverse()) {
    rows.push(<p className={styles.time}>{time !== null && timeText(time)}</p>);
    rows.push(
      <Message isReply={isReply}>
        <Bubble text={content} />
      </Message>,
    );
    if (imageUrl !== null) {
      rows.push(
        <Message isReply={isReply}>
          <Attachment address={imageUrl} onTap={showImage} />
        </Message>,
      );
    }
  }
  return rows;
}

function Message({ isReply, children }: { isReply: boolean; children: ReactNode }) {
  const ownPicture = useReading(User.instance.profileNotifier, () => User.instance.avatarUrl);
  return (
    <div className={isReply ? styles.received : styles.sent}>
      <RoundPicture url={isReply ? deployment.feedbackAvatarUrl : ownPicture} size={40} />
      {children}
    </div>
  );
}

const Bubble = ({ text }: { text: string }) => <p className={styles.bubble}>{text}</p>;

const placeHolder = <Picture name="user_default_avatar" width={40} height={40} />;

const Attachment = ({ address, onTap }: { address: string; onTap(address: string): void }) => (
  <KivoGestureDetector className={styles.attachment} aria-label="查看图片" onTap={() => onTap(address)}>
    <AdvancedImage url={address} placeHolder={placeHolder} />
  </KivoGestureDetector>
);

function timeText(time: number): string {
  const date = new Date(time);
  const day = DateUtils.isSameDay(date, clock.date()) ? '今天' : DateUtils.apiDayFormat(date);
  return `${day} ${DateUtils.time24Format(date)}`;
}
