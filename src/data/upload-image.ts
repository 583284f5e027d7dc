import { decodeMessage } from './decode-message';
import { type RespOfUploadImage, RespOfUploadImageSchema } from './messages';
import { quiboClient } from './network-config';
import { type Reply, readReply } from './reply';

/** Hands the service a picture from this phone. The answer tells where it is kept. */
export async function uploadImage(path: string): Promise<Reply<RespOfUploadImage>> {
  const fileName = path.slice(path.lastIndexOf('/') + 1);
  return (await quiboClient()).invokeMultiPart(
    '/qel/client/v1/uploadImage',
    [{ type: 'file', key: 'upfile', fileName, data: path, mimeType: 'application/octet-stream' }],
    (body) => readReply(decodeMessage(RespOfUploadImageSchema, body)),
  );
}
