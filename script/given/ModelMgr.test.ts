/*
 * Checks that looking up a model by id yields the very object that its accessor returns, and that
 * an id without a class throws.
 */
import { expect, test } from 'vitest';
import { buildings } from '../data/building/BuildingModel';
import { ModelEnum } from './ConfigModel';
import { ModelMgr } from './ModelMgr';

test('a model is the same by its id and by its accessor', () => {
  expect(ModelMgr.getModel(ModelEnum.Building)).toBe(buildings());
  expect(() => ModelMgr.getModel(ModelEnum.MainModel)).toThrow('MainModel');
});
