// The renderer notes in each batch of pictures where their textures stand. It empties these notes, but keeps a place in them
// for every texture that there ever was: here they begin anew.
import { BatchTextureArray } from 'pixi.js';

BatchTextureArray.prototype.clear = function () {
  this.ids = {};
  this.textures = [];
  this.count = 0;
};
