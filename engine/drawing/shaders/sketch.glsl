// What has made room is still there, drawn in fine lines: where it or a part of it ends, and where two of its sides meet.
uniform vec4 spared; // the followed one, whom no line crosses: his middle, and half of his width and height, in pixels

#ifdef VERTEX
flat out vec4 him;
flat out ivec2 beside, above; // so far away lies the pixel that may be another side
flat out vec2 toDepth;

void main()
{
    everywhere(0.0);
    int width = max(int(screen.y / 480.0 + 0.5), 1);
    beside = ivec2(width, 0);
    above = ivec2(0, width);
    him = vec4(spared.xy, 1.0 / spared.zw);
    toDepth = screen.w * vec2(1.0, screen.z) / (screen.w - screen.z);
}
#endif

#ifdef FRAGMENT
const float AROUND = 0.75, WITHIN = 0.34, SHADE = 0.1; // how strong the lines are, and the shade in which one sees them on pale ground, too
const float SLATES = 0.3; // of that is left on a roof, or its slates would lie over all that is below
const float STEP = 0.3; // metres: no distance is known more exactly
const float TOO_NEAR = 2.5; // metres from the eye: nothing is drawn right before a face

flat in vec4 him;
flat in ivec2 beside, above;
flat in vec2 toDepth;
out vec4 pixel;
uniform sampler2D forms; // as world.glsl leaves them

void main()
{
    ivec2 at = ivec2(gl_FragCoord.xy);
    vec4 own = texelFetch(forms, at, 0), a = texelFetch(forms, at + beside, 0), b = texelFetch(forms, at + above, 0);
    vec3 those = vec3(own.a, a.a, b.a), ends = abs(those - own.a);
    float there = max(those.x, max(those.y, those.z));
    if (there == 0.0) discard;
    vec3 away = mix(vec3(REACH), REACH * vec3(own.b, a.b, b.b), greaterThan(those, vec3(0.0))), gap = abs(away - away.x);
    vec3 up = 1.0 - abs(2.0 * vec3(own.r, a.r, b.r) - 1.0) - abs(2.0 * vec3(own.g, a.g, b.g) - 1.0), sloping = up * (1.0 - up); // unlike floors and walls
    vec2 turn = max(abs(own.rg - a.rg), abs(own.rg - b.rg));
    float fold = clamp(12.0 * max(turn.r, turn.g) - 0.4, 0.0, 1.0) * mix(1.0, SLATES, min(5.0 * max(sloping.x, max(sloping.y, sloping.z)), 1.0));
    float end = max(max(ends.y, ends.z), 0.8 * there * clamp(2.0 * max(gap.y, gap.z) - 0.6, 0.0, 1.0));
    float line = max(AROUND * end, WITHIN * there * fold), shade = SHADE * own.a * (1.0 - line);
    float nearest = min(away.x, min(away.y, away.z));
    vec2 aside = (gl_FragCoord.xy - him.xy) * him.zw;
    float clear = clamp(nearest / TOO_NEAR - 1.0, 0.0, 1.0) * clamp(dot(aside, aside) - 1.0, 0.0, 1.0);
    pixel = vec4(mix(vec3(0.1, 0.14, 0.2), vec3(1.0, 0.98, 0.92), line / max(line + shade, 0.001)), (line + shade) * clear);
    gl_FragDepth = toDepth.x - toDepth.y / max(nearest - STEP, 1.0);
}
#endif
