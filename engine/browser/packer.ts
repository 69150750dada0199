// Makes files of pictures, beside the page.
const QUALITY = 0.93;

async function pack(picture: ImageBitmap) {
  const canvas = new OffscreenCanvas(picture.width, picture.height);
  // This moves the bitmap's pixels to the canvas without a copy and leaves the bitmap empty.
  canvas.getContext('bitmaprenderer')!.transferFromImageBitmap(picture);
  return canvas.convertToBlob({ type: 'image/webp', quality: QUALITY });
}
// A failure is answered with null, so that whoever waits for this id still hears of it.
onmessage = async ({ data: [id, picture] }: MessageEvent<[id: number, picture: ImageBitmap]>) =>
  postMessage([id, await pack(picture).catch(() => null)]);
