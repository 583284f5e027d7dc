import { StatefulWidget } from '~/toolkit/widget';
import { byKind, ExerciseType } from '../session/exercise-type';
import styles from './debug.module.css';
import { Tick } from './debug-page';

const labels = byKind({
  choose: '选择题',
  sentence2Vocabulary: '选词填空',
  completeSentence: '看意补句',
  assembleSpell: '组合拼写',
  completeSpell: '单词全拼',
  gridSpell: '单词连线',
  matchVocabulary: '消消乐',
});

/** Lets testers choose which kinds of questions the service may send. The choice lasts until the app closes. */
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
        {[...labels].map(([type, label]) => (
          <Tick key={label} label={label} value={(capable & type) !== 0n} onChanged={() => this._toggle(type)} />
        ))}
      </div>
    );
  }
}
