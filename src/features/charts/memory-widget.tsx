import type { CurvePoint } from '~/data/messages';
import { Picture } from '~/kit/picture';
import { goToLearnRule } from '~/kit/study-web-pages';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { EbbingHausMemoryLine } from './ebbinghaus-memory-line';
import styles from './memory-widget.module.css';

export interface MemoryWidgetProps {
  myMemoryPointList: readonly CurvePoint[];
  myStudyTotalDays: number;
  /** The service's conclusions, of which the first three are shown. */
  conclusionsList: readonly string[];
}

/** The usual forgetting curve, the learner's own, if there is one yet, and what the service concludes. */
export class MemoryWidget extends StatefulWidget<MemoryWidgetProps> {
  private readonly _showLearnRule = () => void goToLearnRule(this, 'my_study_data');

  override build() {
    const { myMemoryPointList, myStudyTotalDays, conclusionsList } = this.props;
    return (
      <>
        <section className={styles.section}>
          <h3>遗忘曲线</h3>
          <p>
            遗忘曲线是由德国心理学家艾宾浩斯(H.Ebbinghaus)研究发现，描述了人类大脑对新事物遗忘的规律：学习新知识后，遗忘会立即发生，1天内会遗忘66.3%随时间变长，遗忘会一直持续，6天后只会剩余最初学习量的25.4%
          </p>
          <Chart />
        </section>
        {myMemoryPointList.length > 0 && (
          <section className={styles.ownSection}>
            <h3>{S.studyData.myCurve}</h3>
            <p>
              知岚基于遗忘曲线及学习数据，计算出了你的遗忘曲线，帮你合理规划复习，逐渐提升记忆保留量，真正做到过目不忘
            </p>
            <KivoGestureDetector className={styles.link} role="link" onTap={this._showLearnRule}>
              {'知岚复习算法揭秘 >'}
            </KivoGestureDetector>
            <Chart myForgetCurvePoint={myMemoryPointList} myStudyTotalDays={myStudyTotalDays} />
          </section>
        )}
        <ul className={styles.conclusions}>
          {[0, 1, 2].map((index) => (
            <li key={index}>
              <Picture name={`study_data_bottom_icon${index + 1}`} width={35} height={35} />
              {conclusionsList[index]}
            </li>
          ))}
        </ul>
      </>
    );
  }
}

function Chart(props: Parameters<typeof EbbingHausMemoryLine>[0]) {
  return (
    <>
      <p className={styles.caption}>记忆保留（%）</p>
      <EbbingHausMemoryLine {...props} />
      <p className={styles.days}>学习时长（天）</p>
    </>
  );
}
