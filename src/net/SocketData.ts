/** The path of an operation and its fields, as they go over the line. Fields without a value stay away. */
export type Asked = { Path: string } & Record<string, unknown>;

/** A request to the game server. Its `Path` is set first. */
export class SocketData {
  private readonly data = {} as Asked;

  setData(name: string, value: unknown) {
    this.data[name] = value;
  }

  getData() {
    return this.data;
  }
}
