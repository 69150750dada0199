// The page's entry: opens the scene and starts the game on it.
import { assets } from '@engine';
import { openPage } from './engine/browser/page';
import * as pictures from './art/names';
import { AppMain } from './script/AppMain';
import { canvas } from './script/ui/canvas';

assets.add('./assets/', import.meta.glob('./assets/**/*.tsx'));
pictures.loadCommon();
const page = await openPage(document.querySelector('canvas')!, pictures);
page.scene.root.add(canvas);
canvas.use(new AppMain());
/** for tools and tests in a browser */
Object.assign(window, { game: page });
