/** The shaders that materials name. Each gives the colour at `uv`, 0 to 1 from the picture's upper left corner. */
import { GlProgram, Matrix, Shader, Texture } from 'pixi.js';
import type { ShaderValue } from '../components/material.ts';

interface Shading {
  /** Numbers that a material may set, with their defaults. */
  values: Record<string, number>;
  /** GLSL: `vec4 shade(vec2 uv)`. Colours are multiplied by their alpha. */
  code: string;
  /** Brings the colour of the node itself. */
  tints?: boolean;
}

const SHADERS: Record<string, Shading> = {
  grey: {
    values: {},
    code: 'vec4 shade(vec2 uv) { vec4 c = picture(uv); return vec4(vec3(grey(c.rgb)), c.a); }',
  },
  /** Moves the picture through its frame, for ever. */
  scroll: {
    values: { time: 0, speedX: 1, speedY: 0 },
    code: 'vec4 shade(vec2 uv) { return picture(fract(uv + vec2(speedX, speedY) * time)); }',
  },
  /** As seen through water: it sways, but not at its edges, under a net of light. */
  water: {
    values: { iTime: 0 },
    code: `vec4 shade(vec2 uv) {
      vec2 wave = vec2(sin(uv.y * 18.0 + iTime * 2.2), cos(uv.x * 14.0 + iTime * 1.7));
      vec4 c = picture(uv + wave * 0.014 * smoothstep(0.0, 0.08, min(uv, 1.0 - uv)));
      vec2 p = uv * vec2(9.0, 13.0) + wave * 0.45;
      float net = sin(p.x + 1.3 * sin(p.y + iTime * 0.9)) + sin(p.y + 1.3 * sin(p.x * 1.2 - iTime * 0.7));
      return vec4(mix(c.rgb, vec3(c.a), 0.22 * (1.0 - smoothstep(0.0, 0.3, abs(net)))), c.a);
    }`,
  },
  /** A colour in place of the node's, 0 to 255 each; then the hue turned by degrees, saturation and lightness changed by -1 to 1. */
  hsl: {
    tints: true,
    values: { u_dR: 255, u_dG: 255, u_dB: 255, u_dA: 255, hue: 0, saturation: 0, lightness: 0 },
    code: `vec4 shade(vec2 uv) {
      vec4 c = picture(uv);
      vec3 rgb = c.rgb / max(c.a, 0.001) * vec3(u_dR, u_dG, u_dB) / 255.0;
      float turn = radians(hue);
      vec3 axis = vec3(0.57735);
      rgb = rgb * cos(turn) + cross(axis, rgb) * sin(turn) + axis * dot(axis, rgb) * (1.0 - cos(turn));
      rgb = mix(vec3(grey(rgb)), rgb, 1.0 + saturation);
      rgb = mix(rgb, vec3(step(0.0, lightness)), abs(lightness));
      return vec4(clamp(rgb, 0.0, 1.0), 1.0) * c.a * u_dA / 255.0;
    }`,
  },
  /** For a mask: only where the picture is, there is anything. */
  stencil: {
    values: {},
    code: 'vec4 shade(vec2 uv) { if (picture(uv).a < 0.5) discard; return vec4(1.0); }',
  },
  /** For meshes with a picture on their back. */
  sides: {
    values: {},
    code: 'vec4 shade(vec2 uv) { return vFacing > 0.5 ? picture(uv) : back(uv); }',
  },
};

const VERTEX = `
in vec2 aPosition;
in vec2 aUV;
out vec2 vUV;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uTransformMatrix;
void main() {
  vUV = aUV;
  gl_Position = vec4((uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix * vec3(aPosition, 1.0)).xy, 0.0, 1.0);
}`;
/** Hands on which side of a mesh is seen. */
const FACING_VERTEX = VERTEX.replace('out', 'in float aFacing; out float vFacing; out').replace(
  'vUV =',
  'vFacing = aFacing; vUV =',
);

const FRAGMENT = `
in vec2 vUV;
out vec4 finalColor;
uniform vec4 uColor;
uniform vec4 uWorldColorAlpha;
uniform sampler2D uTexture;
uniform mat3 uPart;
uniform vec4 uFrame;
/** Nothing beyond the picture's own part of its sheet. */
vec4 picture(vec2 uv) {
  vec2 at = (uPart * vec3(uv, 1.0)).xy;
  vec2 inside = step(uFrame.xy, at) * step(at, uFrame.zw);
  return texture(uTexture, at) * inside.x * inside.y;
}
float grey(vec3 c) { return dot(c, vec3(0.299, 0.587, 0.114)); }
`;
const BACK = `
in float vFacing;
uniform sampler2D uBack;
uniform mat3 uBackPart;
vec4 back(vec2 uv) { return texture(uBack, (uBackPart * vec3(uv, 1.0)).xy); }
`;
const main = (color: string): string => `void main() { finalColor = shade(vUV) * ${color} * uWorldColorAlpha; }`;

const programs = new Map<string, GlProgram>();

function programOf(name: string, { values, code, tints }: Shading): GlProgram {
  const known = programs.get(name);
  if (known) return known;
  const uniforms = Object.keys(values).map((key) => `uniform float ${key};`);
  const sides = code.includes('back(');
  const fragment = [FRAGMENT, sides ? BACK : '', ...uniforms, code, main(tints ? 'uColor.a' : 'uColor')].join('\n');
  const vertex = sides ? FACING_VERTEX : VERTEX;
  // A phone's usual precision makes a running time jump after a few seconds.
  const program = GlProgram.from({ vertex, fragment, name, preferredFragmentPrecision: 'highp' });
  programs.set(name, program);
  return program;
}

/** A shader of that name with its default values; null for '', and, with a report, for an unknown one. */
export function makeShader(name: string): Shader | null {
  const shading = SHADERS[name];
  if (!shading) {
    if (name) console.warn(`there is no shader "${name}"`);
    return null;
  }
  const values = Object.entries(shading.values).map(([key, value]) => [key, { type: 'f32', value }]);
  return new Shader({
    glProgram: programOf(name, shading),
    resources: {
      uTexture: Texture.EMPTY.source,
      uBack: Texture.EMPTY.source,
      parts: {
        uPart: { type: 'mat3x3<f32>', value: new Matrix() },
        uBackPart: { type: 'mat3x3<f32>', value: new Matrix() },
        uFrame: { type: 'vec4<f32>', value: new Float32Array(4) },
      },
      ...(values.length ? { values: Object.fromEntries(values) } : {}), // Pixi draws nothing with an empty group
    },
  });
}

/** Gives a shader its pictures and its values; names that it does not know are left out. */
export function feedShader(
  shader: Shader,
  texture: Texture,
  back: Texture,
  values: Readonly<Record<string, ShaderValue>>,
): void {
  const { resources } = shader;
  const own = resources.values?.uniforms ?? {};
  const { x0, y0, x2, y2 } = texture.uvs;
  resources.uTexture = texture.source;
  resources.uBack = back.source;
  resources.parts.uniforms.uPart = texture.textureMatrix.mapCoord;
  resources.parts.uniforms.uBackPart = back.textureMatrix.mapCoord;
  resources.parts.uniforms.uFrame = new Float32Array([x0, y0, x2, y2]);
  for (const [key, value] of Object.entries(values)) if (key in own) own[key] = value;
}
