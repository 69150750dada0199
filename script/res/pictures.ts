import { AppConst } from '../names/AppConst';

/** What a sprite shows as the picture at this path, such as 'images/icon/item/10001': the content server has it. */
export function pictureAt(path: string) {
  return `${AppConst.loadUrl}resources/${path}.png`;
}
/** a disciple's portrait, before the ground of the quality that he has reached, from 1 */
export const portraitAt = (path: string, quality: number) => `${pictureAt(path)}?ground=${quality - 1}`;
