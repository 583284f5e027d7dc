import { CompleteButton } from './complete-button';
import styles from './step-buttons.module.css';

export interface StepButton {
  text: string;
  onTap(): void;
}

const plainLook = { contentColor: 'var(--night)', start: '#f1f3f6', end: '#f1f3f6' };
const highlightedLooks = {
  orange: { contentColor: '#fff', start: '#ffa100', end: '#ff6d00' },
  violet: { contentColor: '#fff', start: 'var(--accent)', end: 'var(--accent)' },
};

export interface StepButtonsProps {
  steps: StepButton[];
  colour: keyof typeof highlightedLooks;
  fontSize?: number;
}

/** The buttons at the end of a day's study or of a review, side by side. The last one is highlighted. */
export function StepButtons({ steps, colour, fontSize }: StepButtonsProps) {
  return (
    <div className={styles.row}>
      {steps.map(({ text, onTap }) => {
        const look = text === steps.at(-1)?.text ? highlightedLooks[colour] : plainLook;
        return <CompleteButton key={text} {...look} height={48} fontSize={fontSize} content={text} onTab={onTap} />;
      })}
    </div>
  );
}
