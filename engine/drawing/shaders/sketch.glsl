// What has made room is still there, drawn in fine lines: where it or a part of it ends, and where two of its sides meet.
#ifdef VERTEX
void main() { everywhere(0.0); }
#endif

#ifdef FRAGMENT
const float AROUND = 0.75, WITHIN = 0.4, SHADE = 0.1; // how strong the lines are, and the shade in which one sees them on pale ground, too
const float SLATES = 0.3; // of that is left on a roof, or its slates would lie over all that is below
const float STEP = 0.3; // metres: no distance is known more exactly
const float TOO_NEAR = 2.5, NEAR = 5.0; // metres from the eye: nothing is drawn right before a face

out vec4 pixel;
uniform sampler2D forms; // as world.glsl leaves them
uniform vec4 spared;     // the followed one, whom no line crosses: his middle, and half of his width and height, in pixels

float sloping(vec4 side) // from 0 to 1: no floor does, and no wall
{
    float up = 1.0 - abs(2.0 * side.r - 1.0) - abs(2.0 * side.g - 1.0);
    return smoothstep(0.1, 0.25, up) * smoothstep(0.95, 0.85, up);
}

void main()
{
    int width = max(int(screen.y / 480.0 + 0.5), 1);
    ivec2 at = ivec2(gl_FragCoord.xy), beside = at + ivec2(width, 0), above = at + ivec2(0, width);
    vec4 own = texelFetch(forms, at, 0), a = texelFetch(forms, beside, 0), b = texelFetch(forms, above, 0);
    float there = max(own.a, max(a.a, b.a));
    if (there == 0.0) discard;
    vec3 away = mix(vec3(REACH), REACH * vec3(own.b, a.b, b.b), greaterThan(vec3(own.a, a.a, b.a), vec3(0.0))), gap = abs(away - away.x);
    float nearest = min(away.x, min(away.y, away.z));
    vec2 turn = max(abs(own.rg - a.rg), abs(own.rg - b.rg));
    float fold = there * smoothstep(0.03, 0.12, max(turn.r, turn.g));
    float end = max(max(abs(own.a - a.a), abs(own.a - b.a)), there * smoothstep(0.3, 0.8, max(gap.y, gap.z)));
    fold *= mix(1.0, SLATES, max(sloping(own), max(sloping(a), sloping(b))));
    float line = max(AROUND * end, WITHIN * fold), shade = SHADE * own.a * (1.0 - line);
    vec2 aside = (gl_FragCoord.xy - spared.xy) / spared.zw;
    float clear = smoothstep(TOO_NEAR, NEAR, nearest) * smoothstep(1.0, 2.2, dot(aside, aside));
    pixel = vec4(mix(vec3(0.1, 0.14, 0.2), vec3(1.0, 0.98, 0.92), line / max(line + shade, 0.001)), (line + shade) * clear);
    gl_FragDepth = (screen.w - screen.z * screen.w / max(nearest - STEP, screen.z)) / (screen.w - screen.z);
}
#endif
