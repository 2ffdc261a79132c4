// What has made room is still there, drawn in fine lines: where it ends, and where two of its sides meet.
#ifdef VERTEX
void main() { everywhere(0.0); }
#endif

#ifdef FRAGMENT
const float AROUND = 0.75, WITHIN = 0.4, SHADE = 0.1; // how strong the lines are, and the shade in which one sees them on pale ground, too
const float TOO_NEAR = 4.0, NEAR = 7.0; // metres from the eye: nothing is drawn right before a face

out vec4 pixel;
uniform sampler2D depths;
uniform sampler2D forms; // as world.glsl leaves them
uniform vec4 spared;     // the followed one, whom no line crosses: his middle, and half of his width and height, in pixels

void main()
{
    int width = max(int(screen.y / 480.0 + 0.5), 1);
    ivec2 at = ivec2(gl_FragCoord.xy), beside = at + ivec2(width, 0), above = at + ivec2(0, width);
    vec4 own = texelFetch(forms, at, 0), a = texelFetch(forms, beside, 0), b = texelFetch(forms, above, 0);
    float there = max(own.a, max(a.a, b.a));
    if (there == 0.0) discard;
    vec3 turn = max(abs(own.rgb - a.rgb), abs(own.rgb - b.rgb));
    float end = max(abs(own.a - a.a), abs(own.a - b.a)), edge = smoothstep(0.03, 0.12, max(turn.r, max(turn.g, turn.b)));
    float line = max(AROUND * end, WITHIN * there * edge), shade = SHADE * own.a * (1.0 - line);
    float depth = min(texelFetch(depths, at, 0).r, min(texelFetch(depths, beside, 0).r, texelFetch(depths, above, 0).r));
    float away = screen.z * screen.w / (screen.w - depth * (screen.w - screen.z));
    vec2 aside = (gl_FragCoord.xy - spared.xy) / spared.zw;
    float clear = smoothstep(TOO_NEAR, NEAR, away) * smoothstep(1.0, 2.2, dot(aside, aside));
    pixel = vec4(mix(vec3(0.1, 0.14, 0.2), vec3(1.0, 0.98, 0.92), line / max(line + shade, 0.001)), (line + shade) * clear);
    gl_FragDepth = depth;
}
#endif
