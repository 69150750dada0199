import { modelOf } from '../../common/ModelMgr';
import { ModelEnum } from '../../misc/ConfigModel';

export class ServerGroupVo {
  serviceId = 0;
  serviceName = '测试';
}

export class LoginModel {
  /** the server that is entered next */
  curServerVo = new ServerGroupVo();
  /** the login runs again to restore a broken connection */
  isReconnection = false;
}

export const loginModel = modelOf(ModelEnum.LoginModel, LoginModel);
