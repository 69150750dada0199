// Two lists of the renderer that would grow for ever.
import { BatchTextureArray, GCManagedHash } from 'pixi.js';

/** Where the textures of a batch stand. Emptied, it would keep a place for every texture that there ever was. */
BatchTextureArray.prototype.clear = function () {
  this.ids = {};
  this.textures = [];
  this.count = 0;
};

/** What is drawn, until that ends. Without a graphics card it would keep every drawing that has ended. */
const { remove } = GCManagedHash.prototype;
GCManagedHash.prototype.remove = function (item, ...more) {
  remove.call(this, item, ...more);
  delete this.items[item.uid];
};
