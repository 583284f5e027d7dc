// For what needs the packages and the messages' code, and nothing else: `npm run messages`, `npm run types`.
import { prepare } from './setup.mjs';

prepare();
