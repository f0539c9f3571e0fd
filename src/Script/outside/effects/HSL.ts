import { Shaded } from './Shaded.ts';

/** Shifts the colours of the node's picture or armature. */
export class HSL extends Shaded {
  protected readonly shader = 'hsl';
  private _dH = 0;
  private _dS = 0;
  private _dL = 0;

  /** Turns the hue, by -180 to 180 degrees. */
  get dH(): number {
    return this._dH;
  }
  set dH(degrees: number) {
    this._dH = degrees;
    this.updateShader();
  }
  /** -1 is grey, 1 twice as strong. */
  get dS(): number {
    return this._dS;
  }
  set dS(shift: number) {
    this._dS = shift;
    this.updateShader();
  }
  /** -1 is black, 1 white. */
  get dL(): number {
    return this._dL;
  }
  set dL(shift: number) {
    this._dL = shift;
    this.updateShader();
  }

  override onLoad(): void {
    this.node.hsl = this;
    this.updateShader();
  }

  /** Gives the material the node's colour and the three shifts. */
  updateShader(): void {
    const { color } = this.node;
    this.setR(color >> 16);
    this.setG((color >> 8) & 255);
    this.setB(color & 255);
    this.setA(255); // a colour is opaque; the node's opacity works besides
    this.Hue(this._dH);
    this.Saturation(this._dS);
    this.Lightness(this._dL);
  }

  // Single values of the material, until the next `updateShader`. Those of the colour go from 0 to 255.
  setR(red: number): void {
    this.material.set('u_dR', red);
  }
  setG(green: number): void {
    this.material.set('u_dG', green);
  }
  setB(blue: number): void {
    this.material.set('u_dB', blue);
  }
  setA(alpha: number): void {
    this.material.set('u_dA', alpha);
  }
  Hue(degrees: number): void {
    this.material.set('hue', degrees);
  }
  Saturation(shift: number): void {
    this.material.set('saturation', shift);
  }
  Lightness(shift: number): void {
    this.material.set('lightness', shift);
  }
}
