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
    const float step = 0.85; // metres from one arrow to the next
    float x = abs(along.x), t = fract((along.y - eye.w * 1.6) / step + x * 0.3);
    float outside = max((abs(t - 0.5) - 0.17) * step, (x - 0.78) * 0.3), soft = fwidth(along.y) + 0.005; // metres beyond the edge of an arrow
    float fade = smoothstep(0.0, 0.6, along.y - 0.4) * smoothstep(0.0, 0.5, along.z - 0.3);
    vec3 rim = vec3(0.55, 0.31, 0.14); // so that it is seen on sand as well as on grass
    pixel = vec4(mix(tint.rgb, rim, smoothstep(-soft, soft, outside)), tint.a * fade * smoothstep(0.045 + soft, 0.045 - soft, outside));
}
#endif
