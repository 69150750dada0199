import type { NetProtocol } from '../network/NetInterface';

/** Says nothing and understands nothing. */
export class DefStringProtocol implements NetProtocol {
  getHeadlen = () => 0;
  getHearbeatType = () => 0;
  getHearbeatSubType = () => 0;
  getPackageLen = () => 0;
  checkPackage = () => true;
  getPackageId = () => 0;
  encodeProto = () => undefined;
  decodeProto() {}
}
