import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './sample-pages.module.css';

interface ChoicesProps {
  names: readonly string[];
  /** The name that is marked as chosen. Missing if the names are only buttons. */
  chosen?: string;
  onChoose(name: string): void;
}

export function Choices({ names, chosen, onChoose }: ChoicesProps) {
  return (
    <div className={styles.choices}>
      {names.map((name) => (
        <KivoGestureDetector
          key={name}
          className={name === chosen ? styles.chosen : styles.choice}
          aria-pressed={name === chosen}
          onTap={() => onChoose(name)}
        >
          {name}
        </KivoGestureDetector>
      ))}
    </div>
  );
}
