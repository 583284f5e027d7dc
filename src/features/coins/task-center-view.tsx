import { AwardType, type ScholarshipTask, ScholarshipTaskSchema, ScholarshipTaskType } from '~/data/messages';
import { User } from '~/data/user';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { getNextRewardPoint, type NextRewardPoint } from '../rewards/next-reward-point';
import { isGetCoinByPush, isGetProfileCoin, TaskManager } from '../tasks/task-manager';
import styles from './task-center-view.module.css';

/**
 * The tasks to show. Once notifications are allowed or the profile is complete, the task for it is left out, unless the
 * learner was paid for it or is being paid.
 */
export function tasksToShow(tasks: readonly ScholarshipTask[], isPushAllowed: boolean): ScholarshipTask[] {
  const { hasOwnName, hasOwnPicture } = User.instance;
  return tasks.filter((task) => {
    switch (task.taskType) {
      case ScholarshipTaskType.FirstWithdraw:
        // Leaves out a task of an unknown type. It is read as `FirstWithdraw`, with the type's number in `$unknown`.
        return !task.$unknown?.some(({ no }) => no === ScholarshipTaskSchema.field.taskType.number);
      case ScholarshipTaskType.AcquirePush:
        if (task.taskStatus !== 0) return isGetCoinByPush.value || TaskManager.isBeingPaid(task.taskId);
        return !isPushAllowed || TaskManager.openPushStarted;
      case ScholarshipTaskType.UpdateUserProfile:
        return !hasOwnName || !hasOwnPicture || isGetProfileCoin.value || TaskManager.isBeingPaid(task.taskId);
      case ScholarshipTaskType.ConseClockIn:
        return nextRewardOf(task) !== null;
      default:
        return task.taskType in ScholarshipTaskType;
    }
  });
}

function nextRewardOf({ conseClockInTask: streak }: ScholarshipTask): NextRewardPoint | null {
  return streak ? getNextRewardPoint(streak.clockInPath, streak.conseClockInDays, streak.todayIsClocked === 1) : null;
}

export interface TaskCenterViewProps {
  tasks: readonly ScholarshipTask[];
  onTap(task: ScholarshipTask): void;
}

/** The task centre, with a row for each task. */
export function TaskCenterView({ tasks, onTap }: TaskCenterViewProps) {
  if (!tasks.length) return null;
  return (
    <section className={styles.center}>
      <h2 className={styles.title}>任务中心</h2>
      {tasks.map((task) => (
        <TaskRow key={task.taskId} task={task} onTap={() => onTap(task)} />
      ))}
    </section>
  );
}

function TaskRow({ task, onTap }: { task: ScholarshipTask; onTap(): void }) {
  const { title, description, coins } = contentOf(task);
  return (
    <div className={styles.row}>
      <div className={styles.texts}>
        <h3 className={styles.name}>
          <span>{title}</span>
          {task.taskType === ScholarshipTaskType.FirstWithdraw ? (
            <em className={styles.badge}>新人专享</em>
          ) : (
            coins > 0 && <Reward coins={coins} />
          )}
        </h3>
        <p className={styles.description}>{description}</p>
      </div>
      <div className={styles.action}>
        {task.taskStatus === 0 ? (
          <KivoCornflowerButton
            text={task.buttonText}
            textPadding="0 6px"
            height={32}
            fontSize={14}
            onPressed={onTap}
          />
        ) : (
          <div className={styles.done}>{task.buttonText}</div>
        )}
      </div>
    </div>
  );
}

/** What a task pays. A reward of one coin stands for a surprise gift. */
function Reward({ coins }: { coins: number }) {
  const isGift = coins === 1;
  return (
    <span className={styles.reward}>
      {isGift ? '神秘礼盒' : `奖励${coins}`}
      <Picture name={isGift ? 'gift' : 'my_coin_card_gold_num'} width={16} height={16} />
    </span>
  );
}

/** The texts and the reward of a task. For the streak of clock-ins, they depend on how far the learner has got. */
function contentOf(task: ScholarshipTask): Pick<ScholarshipTask, 'title' | 'description' | 'coins'> {
  const next = task.taskType === ScholarshipTaskType.ConseClockIn && nextRewardOf(task);
  if (!next) return task;
  const { point, days } = next;
  const { conseClockInDays = 0, todayIsClocked = 0 } = task.conseClockInTask ?? {};
  const isCoin = point.pointType === AwardType.Coin;
  const soFar = conseClockInDays > 0 && todayIsClocked > 0 ? `已连续学习${conseClockInDays}天，` : '';
  return {
    title: days <= 1 ? '完成明日学习' : `完成连续${point.pointDays}天学习`,
    description: `${soFar}再坚持${days}天可获得${isCoin ? '额外奖学金' : '神秘礼盒'}`,
    coins: isCoin ? point.pointCoins : 1,
  };
}
