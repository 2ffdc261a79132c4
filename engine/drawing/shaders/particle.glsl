// Small shapes that turn to the camera, or lie on the ground.
const int SOFT = 0, DISC = 1, STAR = 2, HEART = 3, LEAF = 4, CHIP = 5, DROP = 6, RING = 7, STREAK = 8, BUBBLE = 9, FOOTPRINT = 10;

#ifdef VERTEX
const float TOO_NEAR = 2.0; // metres: a petal right before the lens would be a pink blot

layout(location = 0) in vec4 place;  // position and size
layout(location = 1) in vec4 tint;
layout(location = 2) in vec2 form;   // angle and shape
out vec2 p;
flat out vec4 color;
flat out int kind;
out vec3 worldPosition;

void main()
{
    p = vec2(gl_VertexID & 1, gl_VertexID >> 1) * 2.0 - 1.0;
    color = tint;
    kind = int(form.y);
    vec3 ahead = normalize(place.xyz - eye.xyz), right = normalize(cross(vec3(0.0, 1.0, 0.0), ahead)), up = cross(ahead, right);
    float lift = 0.6;
    if (kind == FOOTPRINT)
    {
        right = vec3(1.0, 0.0, 0.0);
        up = vec3(0.0, 0.0, 1.0);
        lift = 0.1; // or it would cover the foot that stands on it
    }
    float c = cos(form.x), s = sin(form.x);
    vec2 turned = vec2(p.x * c - p.y * s, p.x * s + p.y * c) * place.w * 0.5;
    worldPosition = place.xyz + right * turned.x + up * turned.y;
    gl_Position = viewProjection * vec4(worldPosition, 1.0);
    vec4 nearer = viewProjection * vec4(worldPosition - ahead * place.w * lift, 1.0); // or the ground would cut it off with a hard edge
    gl_Position.z = nearer.z / nearer.w * gl_Position.w;
    color.a *= smoothstep(TOO_NEAR, 2.0 * TOO_NEAR, distance(place.xyz, eye.xyz));
}
#endif

#ifdef FRAGMENT
in vec2 p;
flat in vec4 color;
flat in int kind;
in vec3 worldPosition;
out vec4 pixel;

float outside(vec2 q) // below 0 inside the shape
{
    float r = length(q);
    if (kind == STAR)
    {
        float a = abs(fract(atan(q.x, q.y) / 6.2832 * 5.0 + 0.5) - 0.5) * 2.0;
        return r - min(1.0 / mix(0.9, 2.2, a), 0.95); // nearly straight edges, and blunt tips
    }
    if (kind == HEART)
    {
        q = vec2(q.x, q.y - 0.1) * 1.25;
        float a = dot(q, q) - 1.0;
        return (a * a * a - q.x * q.x * q.y * q.y * q.y) * 0.4;
    }
    if (kind == LEAF) return max(length(q - vec2(0.55, 0.0)), length(q + vec2(0.55, 0.0))) - 1.0;
    if (kind == CHIP) return max(abs(q.x) - 0.9, abs(q.y + q.x * 0.25) - 0.45);
    if (kind == DROP) return length(vec2(q.x, q.y + 0.3)) - 0.62 * (1.0 - smoothstep(-0.2, 1.0, q.y));
    if (kind == STREAK) return max(abs(q.x) - 0.035, abs(q.y) - 0.95);
    if (kind == FOOTPRINT)
    {
        float sole = length((q - vec2(0.0, 0.28)) / vec2(0.42, 0.66)) - 1.0, heel = length((q + vec2(0.0, 0.68)) / vec2(0.34, 0.28)) - 1.0;
        return min(sole, heel) * 0.4;
    }
    if (kind == RING) return abs(r - 0.78) - 0.12;
    return r - 0.95;
}

void main()
{
    float edge = outside(p), soft = fwidth(edge) + 0.01;
    float cover = kind == SOFT ? pow(max(1.0 - length(p), 0.0), 1.3) : 1.0 - smoothstep(-soft, soft, edge);
    if (cover <= 0.0) discard;
    pixel = vec4(color.rgb * (kind == SOFT ? 1.0 : 0.9 + 0.15 * p.y), color.a * cover);
    if (kind == BUBBLE) // clear in the middle, shimmering toward its skin, with the sun on it
    {
        float skin = pow(length(p), 4.0), sun = smoothstep(0.26, 0.16, length(p - vec2(-0.35, 0.42)));
        vec3 shimmer = 0.86 + 0.14 * cos(3.0 * (p.x + p.y) + vec3(0.0, 2.1, 4.2));
        pixel = mix(vec4(color.rgb * shimmer, pixel.a * (0.16 + 0.84 * skin)), vec4(1.0, 1.0, 1.0, cover), sun);
    }
}
#endif
