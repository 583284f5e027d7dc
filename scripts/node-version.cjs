// Runs before the scripts, which an old Node can't even read: so this keeps to words that every Node knows.
const [major, minor] = process.versions.node.split('.').map(Number);

// For any other version, npm leaves out what builds the client. `package.json` and `README.md` name these versions too.
const isFit = (major === 20 && minor >= 19) || (major === 22 && minor >= 12) || major > 22;
if (!isFit) {
  console.error(`✗ Kivo needs Node.js 20 from 20.19 on, or 22.12 or later, and this is ${process.versions.node}.`);
  process.exit(1);
}
