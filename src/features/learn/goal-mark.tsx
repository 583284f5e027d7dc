import { Picture } from '~/kit/picture';
import { VectorAnimation } from '~/kit/vector-animation';
import styles from './goal-mark.module.css';

/** How a goal of the day is marked: not yet, just being reached, or reached. */
export type GoalState = 'open' | 'celebrated' | 'reached';

/** The next state of a goal's mark. A goal that was reached before isn't celebrated. */
export function nextGoalState(state: GoalState, isReached: boolean, wasReached: boolean): GoalState {
  if (!isReached) return 'open';
  if (state !== 'open') return state;
  return wasReached ? 'reached' : 'celebrated';
}

export interface GoalMarkProps {
  state: GoalState;
  className?: string | undefined;
  onCelebrated(): void;
}

/** The tick beside a goal, which pops up when the goal is reached. */
export function GoalMark({ state, className, onCelebrated }: GoalMarkProps) {
  if (state === 'open') return null;
  return (
    <div className={`${styles.mark} ${className}`}>
      {state === 'celebrated' ? (
        <VectorAnimation file="complete" animation="complete" width={35} height={35} onCompleted={onCelebrated} />
      ) : (
        <Picture name="complete_task" width={16} height={16} alt="已完成" />
      )}
    </div>
  );
}
