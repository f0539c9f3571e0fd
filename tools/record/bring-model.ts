/** Brings the voice model: Kokoro-82M, which says Mandarin as eight people. */
import { createHash } from 'node:crypto';
import { createReadStream, existsSync } from 'node:fs';
import { rename, rm, writeFile } from 'node:fs/promises';
import { draftOf } from './draft.js';

/**
 * Both the name in the folder and the end of the address; Model.open looks for the same name.
 */
export const MODEL = 'kokoro-v1.0.int8.onnx';

interface Source {
  file: string;
  url: string;
  /** SHA-256. */
  sum: string;
}

const VOICES = 'https://huggingface.co/onnx-community/Kokoro-82M-v1.0-ONNX/resolve/main/voices';
/**
 * The voices' names are those that the mixes in cast.ts use, and Model reads each from
 * `<name>.bin`. A voice that is new to a mix needs a row here, or its file is not fetched.
 */
const SOURCES: readonly Source[] = [
  {
    file: MODEL,
    url: `https://github.com/thewh1teagle/kokoro-onnx/releases/download/model-files-v1.0/${MODEL}`,
    sum: '6e742170d309016e5891a994e1ce1559c702a2ccd0075e67ef7157974f6406cb',
  },
  ...Object.entries({
    af_heart: 'd583ccff3cdca2f7fae535cb998ac07e9fcb90f09737b9a41fa2734ec44a8f0b',
    am_fenrir: 'c27989f741f7ee34d273a39d8a595cc0837d35f5ced9a29b7cc162614616df43',
    am_michael: '1d1f21dd8da39c30705cd4c75d039d265e9bc4a2a93ed09bc9e1b1225eb95ba1',
    bm_george: 'c4b235a4c1f2cd3b939fed08b899ce9385638b763f7b73a59616c4fc9bd6c9bc',
    zf_xiaobei: '5dde6e1c9c4f12c8b327bc29c0cee361a23b52b952c04636858ba637ec66e640',
    zf_xiaoxiao: '03adb5d5e3ddd88b047954e974e651cb0a4b524c985057e5d872e962c7be1169',
    zf_xiaoyi: 'bc1555c5c486099196ac254bae5e0bb543c121952a3092f50b7d8724f1bc36b3',
    zm_yunjian: 'de48a00bdbf3649f07162269a2b6e0513604389bfac8a2e6c75cb34b323ad6fa',
    zm_yunxi: '7243892fb4e560d47014090ddf010f8b8b790f3c6b029ff82b2ac06aa4e27c8b',
    zm_yunxia: '6b2b8fc15b3df19a368daebe5c581c7fabf433ee5b8a17ffd6b3d723cff8936d',
    zm_yunyang: '261e2c89470534dbbcb8fd98b8fdc495ec94063d9bb6c8277f7be43cccba3f42',
  }).map(([voice, sum]) => ({ file: `${voice}.bin`, url: `${VOICES}/${voice}.bin`, sum })),
];

/** Sees to it that the whole model is in the folder. What it lacks is fetched, but not into a folder of the user's `own`. */
export async function bringModel(folder: string, own: boolean, sources = SOURCES): Promise<void> {
  // One after another: the first failure ends the run, but files that were already brought stay
  // and are passed over next time.
  for (const source of sources) {
    const path = `${folder}/${source.file}`;
    if (await isWhole(path, source)) continue;
    if (own)
      throw new Error(
        `${path} is ${existsSync(path) ? 'damaged' : 'missing'}: VOICE_MODEL must name a folder with the whole model, or nothing`,
      );
    console.log(`Fetching ${source.file}...`);
    await bring(path, source);
  }
}

/** A file is there when it is whole, and not before. */
async function bring(path: string, source: Source): Promise<void> {
  const { url } = source;
  // The draft lies beside its goal, as `<path>.<process id>`, so the rename stays within one
  // folder. The call also makes the folder if need be.
  const draft = draftOf(path);
  try {
    const { ok, status, body } = await fetch(url);
    if (!ok || !body) throw new Error(`the answer is ${status}`);
    await writeFile(draft, body);
    // The hash is checked under the draft's name, so damaged data does not get the final one.
    if (!(await isWhole(draft, source))) throw new Error('it came damaged');
    if (!(await isWhole(path, source))) await rename(draft, path); // or another run was faster
  } catch (error) {
    const { message, cause } = error as Error & { cause?: NodeJS.ErrnoException };
    // When the connection fails, fetch's own message says little and the code is in `cause`, such
    // as ECONNREFUSED. The errors thrown above have no cause, so their message is used.
    const reason = cause?.code ?? message;
    throw new Error(`${url} can't be fetched (${reason}): VOICE_MODEL may name a folder that has the voice model`);
  } finally {
    // After a rename there is no draft any more, and `force` keeps that from being an error.
    await rm(draft, { force: true });
  }
}

/**
 * Reads the file in parts, so a big model need not fit in memory. A missing file counts as not
 * whole.
 */
async function isWhole(path: string, { sum }: Source): Promise<boolean> {
  if (!existsSync(path)) return false;
  const hash = createHash('sha256');
  for await (const part of createReadStream(path)) hash.update(part);
  return hash.digest('hex') === sum;
}
