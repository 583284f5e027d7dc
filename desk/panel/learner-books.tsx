import type { Books } from '../service/learner/wallet';
import { Group, Row } from './fields';
import { useLearner } from './use-learner';

const rows: [keyof Books, label: string][] = [
  ['balance', 'Balance in coins'],
  ['earned', 'Earned'],
  ['spent', 'Spent'],
  ['held', 'Held for a withdrawal'],
  ['orders', 'Orders'],
];

/** The learner's scholarship as the service has it. */
export function LearnerBooks() {
  const books = useLearner('books');
  return (
    <Group title="Scholarship">
      {rows.map(([name, label]) => (
        <Row key={name} label={label}>
          <output>{books?.[name]}</output>
        </Row>
      ))}
    </Group>
  );
}
