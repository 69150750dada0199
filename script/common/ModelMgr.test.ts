/*
 * Checks that registering a model's class makes no instance, and that accessor and manager then
 * hand out the same one.
 */
import { expect, test } from 'vitest';
import { ModelEnum } from '../misc/ConfigModel';
import { ModelMgr, modelOf } from './ModelMgr';

test('a model is made when it is first asked for, and then stays the same', () => {
  let made = 0;
  class BagModel {
    count = ++made;
  }
  const bag = modelOf(ModelEnum.BagModel, BagModel);
  expect(made).toBe(0);
  expect(bag()).toBe(ModelMgr.getModel(ModelEnum.BagModel));
  expect(bag().count).toBe(1);
  // MainModel's class is not registered here, so the error names it.
  expect(() => ModelMgr.getModel(ModelEnum.MainModel)).toThrow('MainModel');
});
