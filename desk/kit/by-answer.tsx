import type { ReactNode } from 'react';
import { StatefulWidget } from '~/toolkit/widget';
import { Choices } from './choices';

interface ByAnswerProps {
  operation: string;
  /** What the service may answer, by name; null is its sample data. */
  answers: Record<string, object | null>;
  /** Draws the widget. `answer` is the index of the chosen answer in `answers`. */
  show(answer: number): ReactNode;
}

/** Shows a widget anew for each answer of the service that a tester chooses. */
export class ByAnswer extends StatefulWidget<ByAnswerProps> {
  private _chosen = '';

  override initState() {
    void this._choose(Object.keys(this.props.answers)[0] ?? '');
  }

  private async _choose(chosen: string) {
    await window.desk?.setScenario(this.props.operation, this.props.answers[chosen]);
    this.setState(() => {
      this._chosen = chosen;
    });
  }

  override build() {
    const names = Object.keys(this.props.answers);
    return (
      <>
        <Choices names={names} chosen={this._chosen} onChoose={(name) => void this._choose(name)} />
        {this._chosen && <div key={this._chosen}>{this.props.show(names.indexOf(this._chosen))}</div>}
      </>
    );
  }
}
