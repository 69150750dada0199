// Sends what is the same for everybody: compressed once, and only when the browser lacks it.
import { createHash } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { promisify } from 'node:util';
import { constants, brotliCompress, gzip } from 'node:zlib';

/** seconds for which a browser need not ask again */
export const FOREVER = 31_536_000,
  HOUR = 3600;
/**
 * The keys are also the names sent as content-encoding.
 */
const ENCODINGS = {
  // Quality 5 is far below brotli's highest, 11: somewhat larger results for much less work.
  br: (body: Buffer) => promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: promisify<Buffer, Buffer>(gzip),
};
type Encoding = keyof typeof ENCODINGS;
/**
 * Only text is tied to the start of the type; image/svg+xml matches further in, while image/png
 * and application/zip go out as they are.
 */
const COMPRESSIBLE = /^text|json|javascript|svg|xml/;

/**
 * One unchanging body with its headers. The tag is made once, and each compressed form on the
 * first request that wants it.
 */
export class Content {
  private readonly body: Buffer;
  private readonly tag: string;
  /**
   * Holds promises, not results, so that requests arriving during a compression share it.
   */
  private readonly compressed: { [E in Encoding]?: Promise<Buffer> } = {};

  constructor(
    readonly type: string,
    body: string | Uint8Array,
    readonly keep: number,
  ) {
    this.body = Buffer.from(body as Uint8Array);
    this.tag = `"${createHash('sha1').update(this.body).digest('base64url')}"`;
  }

  async send({ method, headers }: IncomingMessage, response: ServerResponse) {
    response.setHeader('content-type', this.type);
    // A keep of 0 makes the browser ask each time, and the tag then spares it the body.
    response.setHeader(
      'cache-control',
      this.keep === FOREVER ? `max-age=${FOREVER}, immutable` : `max-age=${this.keep}`,
    );
    response.setHeader('etag', this.tag);
    response.setHeader('vary', 'accept-encoding');
    response.setHeader('x-content-type-options', 'nosniff');
    if (headers['if-none-match'] === this.tag) return void response.writeHead(304).end();
    // A missing header becomes the text 'undefined', which contains neither name, so the body goes
    // out uncompressed.
    const accepted = String(headers['accept-encoding']),
      encoding = COMPRESSIBLE.test(this.type) && (['br', 'gzip'] as const).find(it => accepted.includes(it));
    if (encoding) response.setHeader('content-encoding', encoding);
    const body = encoding ? await (this.compressed[encoding] ??= ENCODINGS[encoding](this.body)) : this.body;
    response.setHeader('content-length', body.length);
    response.end(method === 'HEAD' ? undefined : body);
  }
}
