// Runs before the scripts, which an old Node can't even read: so this keeps to words that every Node knows.
const needed = require('../package.json').engines.node.slice('>='.length);
const [major, minor] = needed.split('.').map(Number);
const own = process.versions.node.split('.').map(Number);

if (own[0] < major || (own[0] === major && own[1] < minor)) {
  console.error(`✗ Kivo needs Node.js ${needed} or later, and this is ${process.versions.node}.`);
  process.exit(1);
}
