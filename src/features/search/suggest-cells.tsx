import { ChoiceRow } from './choice-row';

export interface WordSuggestCellWidgetProps {
  vocabulary: string;
  explains: readonly string[];
  onTap?: (() => void) | undefined;
}

/** An English word that may be meant. */
export function WordSuggestCellWidget({ vocabulary, explains, onTap }: WordSuggestCellWidgetProps) {
  return <ChoiceRow text={vocabulary} meaning={explains.join(' ')} onTap={onTap} />;
}

export interface ExplainSuggestCellWidgetProps {
  explain: string;
  vocs: readonly string[];
  onTap?: (() => void) | undefined;
}

/** A Chinese meaning, with the words that have it. */
export function ExplainSuggestCellWidget({ explain, vocs, onTap }: ExplainSuggestCellWidgetProps) {
  return <ChoiceRow text={explain} meaning={vocs.map((voc) => `${voc}；`).join('')} onTap={onTap} />;
}
