import { StatefulWidget } from '~/toolkit/widget';
import { ExerciseType } from '../session/exercise-type';
import styles from './debug.module.css';
import { Tick } from './debug-page';

const kinds: [label: string, type: bigint][] = [
  ['选择题', ExerciseType.choose],
  ['选词填空', ExerciseType.sentence2Vocabulary],
  ['看意补句', ExerciseType.completeSentence],
  ['组合拼写', ExerciseType.assembleSpell],
  ['单词全拼', ExerciseType.completeSpell],
  ['单词连线', ExerciseType.gridSpell],
  ['消消乐', ExerciseType.matchVocabulary],
];

/** The kinds of questions that the client says it can ask, until the app ends. */
export class ExerciseSwitch extends StatefulWidget {
  private _toggle(type: bigint) {
    const types = ExerciseType.getExerciseTypeCapable() ^ type;
    console.log(`capable:${types}`);
    this.setState(() => ExerciseType.setExerciseTypeCapable(types));
  }

  override build() {
    const capable = ExerciseType.getExerciseTypeCapable();
    return (
      <div className={styles.ticks}>
        {kinds.map(([label, type]) => (
          <Tick key={label} label={label} value={(capable & type) !== 0n} onChanged={() => this._toggle(type)} />
        ))}
      </div>
    );
  }
}
