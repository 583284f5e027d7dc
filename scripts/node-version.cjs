// Runs before the scripts. An old Node can't even read those, so this file is written in older JavaScript.
const [major, minor] = process.versions.node.split('.').map(Number);

// For any other version, npm leaves out what builds the client. `package.json` and `README.md` name these versions too.
const isFit = (major === 20 && minor >= 19) || (major === 22 && minor >= 12) || major > 22;
if (!isFit) {
  console.error(`✗ Kivo needs Node.js 20 from 20.19 on, or 22.12 or later, and this is ${process.versions.node}.`);
  process.exit(1);
}
