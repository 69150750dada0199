import { ModelEnum } from '../misc/ConfigModel';
import { UpLoadRole } from '../misc/enums';

type ModelClass = new () => object;

/** Keeps the one instance of each model, made when it is first asked for. */
export class ModelManager {
  /** the role report that the next push of the player's information sends to the login SDK */
  upLoadRoleEvent = UpLoadRole.NONE;
  private classes = new Map<ModelEnum, ModelClass>();
  private models = new Map<ModelEnum, object>();

  register(id: ModelEnum, type: ModelClass) {
    this.classes.set(id, type);
  }

  getModel(id: ModelEnum) {
    const known = this.models.get(id);
    if (known) return known;
    const type = this.classes.get(id);
    if (!type) throw new Error(`no model ${ModelEnum[id]}`);
    const model = new type();
    this.models.set(id, model);
    return model;
  }
}

export const ModelMgr = new ModelManager();

/** Registers a model's class and gives the accessor by which everybody reaches the model. */
export function modelOf<Model extends object>(id: ModelEnum, type: new () => Model) {
  ModelMgr.register(id, type);
  return () => ModelMgr.getModel(id) as Model;
}
