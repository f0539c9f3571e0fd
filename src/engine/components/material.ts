export type ShaderValue = number | readonly number[];

/** A shader by its name, and the values that it is given. Several components may share one. */
export class Material {
  /** Counts the changes, so that a view sees what is new. */
  version = 0;

  constructor(
    /** Name of a shader that the view knows. */
    readonly shader: string,
    readonly values: Record<string, ShaderValue> = {},
  ) {}

  set(name: string, value: ShaderValue): void {
    this.values[name] = value;
    this.version++;
  }
}
