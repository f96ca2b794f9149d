/** A native module that this build was made without. The message is for the user. */
export class NotInBuild extends Error {
  constructor(service: string) {
    super(`当前版本不支持${service}`);
  }
}
