import { Picture } from '~/kit/picture';
import { StatefulWidget } from '~/toolkit/widget';
import { inTwoLines } from '../explain-lines';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import styles from './vocabulary-persistent-layer.module.css';

/** The studied word, over a clip that fills the screen. */
export class VocabularyPersistentLayer extends StatefulWidget {
  override build() {
    const { vocabulary, primaryExplains = [] } = InheritedVideoStudyWidget.of(this)?.vocMeta ?? {};
    return (
      <div className={styles.tag}>
        <Picture name="quotation_mark" width={22} height={20} fit="contain" className={styles.mark} />
        <strong>{vocabulary}</strong>
        <p>{inTwoLines(primaryExplains)}</p>
      </div>
    );
  }
}
