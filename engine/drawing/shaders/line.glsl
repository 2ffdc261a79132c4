// A band of arrows on the ground that run from its start to its end.
#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 band;   // from -1 to 1 across, metres from the start, metres to the end
layout(location = 2) in vec4 color;
out vec3 along;
out vec4 tint;

void main()
{
    along = band;
    tint = color;
    gl_Position = viewProjection * vec4(position, 1.0);
}
#endif

#ifdef FRAGMENT
in vec3 along;
in vec4 tint;
out vec4 pixel;

void main()
{
    const float step = 0.9; // metres from one arrow to the next
    float x = abs(along.x), t = fract((along.y - eye.w * 1.6) / step + x * 0.42);
    float soft = 0.04;
    float arrow = smoothstep(0.28 - soft, 0.28 + soft, t) * smoothstep(0.68 + soft, 0.68 - soft, t) * smoothstep(0.92, 0.8, x);
    float fade = smoothstep(0.0, 1.2, along.y - 0.5) * smoothstep(0.0, 0.8, along.z - 0.3);
    pixel = vec4(tint.rgb, tint.a * arrow * fade);
    vec4 under = vec4(0.36, 0.24, 0.24, 0.22 * fade * smoothstep(1.0, 0.7, x));
    pixel = mix(under, pixel, pixel.a);
}
#endif
