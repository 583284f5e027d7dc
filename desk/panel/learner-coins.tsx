import type { CoinTotals } from '../service/learner/wallet';
import { Group, Row } from './fields';
import { useLearner } from './use-learner';

const rows: [keyof CoinTotals, label: string][] = [
  ['balance', 'Balance in coins'],
  ['earned', 'Earned'],
  ['spent', 'Spent'],
  ['held', 'Held for a withdrawal'],
  ['orders', 'Orders'],
];

/** The learner's scholarship as the service has it. */
export function LearnerCoins() {
  const coins = useLearner('coinTotals');
  return (
    <Group title="Scholarship">
      {rows.map(([name, label]) => (
        <Row key={name} label={label}>
          <output>{coins?.[name]}</output>
        </Row>
      ))}
    </Group>
  );
}
