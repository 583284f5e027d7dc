/** How many percent of all learners chose each option, counting this learner's choice. Together they are 100. */
export function percentagesOf(counts: readonly number[], chosen: number): number[] {
  const all = counts.map((count, index) => count + Number(index === chosen));
  const sum = all.reduce((total, count) => total + count, 0);
  const shares = all.map((count) => Math.round((100 * count) / sum));
  const rest = 100 - shares.slice(0, -1).reduce((total, share) => total + share, 0);
  shares[shares.length - 1] = Math.max(0, rest);
  // If the shares before the last were rounded up to more than 100 together, the largest one makes up for it.
  const largest = shares.indexOf(Math.max(...shares));
  return shares.map((share, index) => (index === largest ? share + Math.min(0, rest) : share));
}
