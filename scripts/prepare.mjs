// Installs the packages and makes the messages' code, and nothing else: for `npm run messages` and `npm run types`.
import { prepare } from './setup.mjs';

prepare();
