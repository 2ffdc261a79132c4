// The areas on the ground: a rounded frame that fills up like a ring while the player pays, or an arrow that says take or drop.
#ifdef VERTEX
layout(location = 0) in vec4 place;  // x, y, z and yaw
layout(location = 1) in vec4 shape;  // half its width and depth, its sign, how far it is filled
layout(location = 2) in vec4 tint;   // replaces the colour of the sign, if opaque
layout(location = 3) in float opacity;
out vec2 p;
out vec2 upright; // the same point as the player sees it, however the mark is turned
flat out vec4 form;
flat out vec4 own;
flat out float seen;

void main()
{
    p = (vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0) * (shape.xy + 0.3);
    form = shape;
    own = tint;
    seen = opacity;
    float c = cos(place.w), s = sin(place.w);
    upright = vec2(p.x * c + p.y * s, p.y * c - p.x * s);
    gl_Position = viewProjection * vec4(place.x + upright.x, place.y + 0.03, place.z + upright.y, 1.0);
}
#endif

#ifdef FRAGMENT
const int PAY = 0, TAKE = 1, DROP = 2, STAND = 3, AROUND = 4, SHADOW = 5;

in vec2 p;
in vec2 upright;
flat in vec4 form;
flat in vec4 own;
flat in float seen;
out vec4 pixel;

float box(vec2 at, vec2 halfSize, float radius)
{
    vec2 q = abs(at) - halfSize + radius;
    return length(max(q, 0.0)) + min(max(q.x, q.y), 0.0) - radius;
}

float line(vec2 at, vec2 a, vec2 b) { return length(at - a - (b - a) * clamp(dot(at - a, b - a) / dot(b - a, b - a), 0.0, 1.0)); }

void main()
{
    int kind = int(form.z);
    if (kind == SHADOW)
    {
        pixel = vec4(0.10, 0.10, 0.14, seen * smoothstep(1.0, 0.25, length(p / form.xy)));
        return;
    }
    float edge = box(p, form.xy, kind == AROUND ? min(form.x, form.y) : 0.42), soft = fwidth(edge);
    vec3 color = vec3[](vec3(1.0, 0.76, 0.27), vec3(0.70, 0.86, 0.45), vec3(0.55, 0.82, 0.93), vec3(1.0, 0.90, 0.72), vec3(1.0, 0.90, 0.72))[kind];
    color = mix(color, own.rgb, own.a);
    pixel = vec4(0.36, 0.24, 0.24, 0.30 * smoothstep(0.22, -0.1, edge)); // a soft shadow that the frame lies on
    if (kind == TAKE || kind == DROP) pixel = mix(pixel, vec4(color * 0.52, 0.7), smoothstep(soft, -soft, edge + 0.1)); // dashes alone get lost on paving

    float around = fract(atan(p.x, p.y) / 6.2832 + 1.0);
    float dashes = kind == TAKE || kind == DROP ? smoothstep(0.0, 0.08, abs(fract(around * 12.0) - 0.5) - 0.1) : 1.0;
    float frame = (1.0 - smoothstep(0.075 - soft, 0.075 + soft, abs(edge + 0.1))) * dashes;
    if (kind == AROUND && form.w > 0.0 && around > form.w) frame = 0.0; // it grows as time passes
    pixel = mix(pixel, vec4(kind == PAY && around > form.w ? vec3(1.0, 0.97, 0.90) : color, 1.0), frame);

    if (kind == TAKE || kind == DROP)
    {
        vec2 q = (upright - vec2(0.5 * form.x, 0.0)) * vec2(1.55, kind == TAKE ? 1.3 : -1.3); // the left half is for a picture of the goods
        float arrow = min(line(q, vec2(0.0, -0.32), vec2(0.0, 0.3)), min(line(q, vec2(-0.26, 0.06), vec2(0.0, 0.32)), line(q, vec2(0.26, 0.06), vec2(0.0, 0.32))));
        pixel = mix(pixel, vec4(color, 1.0), 1.0 - smoothstep(0.085 - soft, 0.085 + soft, arrow));
    }
    pixel.a *= seen;
}
#endif
