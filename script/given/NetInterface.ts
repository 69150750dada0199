/** What a connection asks of the protocol that it speaks. */
export interface NetProtocol {
  /** the next message is the first of a connection */
  reset?(): void;
  getHeadlen(): number;
  /** the two numbers of the sign of life */
  getHearbeatType(): number;
  getHearbeatSubType(): number;
  getPackageLen(): number;
  /** the last frame had a proper head */
  checkPackage(): boolean;
  /** the message that was read last */
  getPackageId(): string | number | undefined;
  encodeProto(id: string): Uint8Array<ArrayBuffer> | undefined;
  decodeProto(frame: Uint8Array): void;
}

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
