import { create, toBinary } from '@bufbuild/protobuf';
import { cfb } from '@noble/ciphers/aes.js';
import { bytesToHex, concatBytes, hexToBytes } from '@noble/ciphers/utils.js';
import { type Exercise, type SecureGame, SecureGameSchema } from '~/data/messages';
import { deployment } from '~/host/deployment';

export const gameOf = (exerciseList: Exercise[], bossRound = 3): SecureGame =>
  create(SecureGameSchema, { exerciseList, bossRound });

/** A round as the service sends it. */
export function encipher(game: SecureGame): string {
  const message = toBinary(SecureGameSchema, game);
  const padding = 16 - (message.length % 16);
  const vector = new Uint8Array(16).fill(7);
  const padded = concatBytes(message, new Uint8Array(padding).fill(padding));
  return bytesToHex(concatBytes(vector, cfb(hexToBytes(deployment.gameKey), vector).encrypt(padded)));
}
