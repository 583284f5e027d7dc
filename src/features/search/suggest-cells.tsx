import { ChoiceRow } from './choice-row';

export interface WordSuggestCellWidgetProps {
  vocabulary: string;
  explains: readonly string[];
  onTap?: (() => void) | undefined;
}

/** A row with an English word that the learner may be looking for. */
export function WordSuggestCellWidget({ vocabulary, explains, onTap }: WordSuggestCellWidgetProps) {
  return <ChoiceRow text={vocabulary} meaning={explains.join(' ')} onTap={onTap} />;
}

export interface ExplainSuggestCellWidgetProps {
  explain: string;
  vocs: readonly string[];
  onTap?: (() => void) | undefined;
}

/** A row with a Chinese meaning, and the English words that have it. */
export function ExplainSuggestCellWidget({ explain, vocs, onTap }: ExplainSuggestCellWidgetProps) {
  return <ChoiceRow text={explain} meaning={vocs.map((voc) => `${voc}；`).join('')} onTap={onTap} />;
}
