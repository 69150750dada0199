import { assets, comp, Node, prefab, Scene } from '@engine';
import { expect, test, vi } from 'vitest';
import { UIID } from '../misc/UIID';
import { canvas } from './canvas';
import { uiManager } from './UIManager';
import { UIView } from './UIView';

class Page extends UIView {
  onOpen = vi.fn();
}
test('opens', async () => {
  const scene = new Scene();
  scene.root.add(canvas);
  uiManager.initUIConf({ [UIID.UIMarket]: { prefab: 'a' } });
  assets.sources.prefab.load = () => prefab('a', () => new Node({ w: 750, h: 1334 }).with(comp(Page)));
  uiManager.open(UIID.UIMarket, { a: 1 });
  expect(uiManager.isOpenUI(UIID.UIMarket)).toBe(true);
  await vi.waitFor(() => expect(uiManager.getUI(UIID.UIMarket)).toBeTruthy());
  expect((uiManager.getTopUI() as Page).onOpen).toHaveBeenCalledWith(0, { a: 1 });
  uiManager.close();
  expect(uiManager.getUIlength()).toBe(0);
});
