// Light, shadow and haze on what UNLIT shapes have left, once for each pixel, and the sky where there are none.
#ifdef VERTEX
noperspective out vec3 ray;
void main()
{
    ray = everywhere(0.0);
    handOver();
}
#endif

#ifdef FRAGMENT
noperspective in vec3 ray;
out vec4 pixel;
uniform sampler2D depths;
uniform sampler2D paints;
uniform sampler2D forms;

vec3 raised(vec2 spot) // as it was flattened
{
    spot = spot * 2.0 - 1.0;
    vec3 normal = vec3(spot.x, 1.0 - abs(spot.x) - abs(spot.y), spot.y);
    float under = max(-normal.y, 0.0);
    normal.x += normal.x < 0.0 ? under : -under;
    normal.z += normal.z < 0.0 ? under : -under;
    return normalize(normal);
}

void main()
{
    ivec2 at = ivec2(gl_FragCoord.xy);
    float depth = texelFetch(depths, at, 0).r * 2.0 - 1.0, near = screen.z, far = screen.w;
    if (depth == 1.0 && land.w == 0.0) discard; // here is nothing, not even a sky
    vec4 paint = texelFetch(paints, at, 0), form = texelFetch(forms, at, 0);
    vec3 position = eye.xyz + ray * near / (far - depth * (far - near)), normal = raised(form.xy), own = paint.rgb * paint.rgb;
    int numbers = int(form.w * 255.0 + 0.5), kind = numbers >> 6, small = numbers & 63, large = int(form.z * 255.0 + 0.5);
    Surface on = thing(own, normal, paint.a, form.z * TALL, kind == LAMP ? float(small) / 63.0 : 0.0);
    if (kind >= SOMEBODY) on = somebody(own, normal, paint.a);
    if (kind == HORSE)
    {
        vec3 gleam = vec3(large >> 4, small >> 1, large & 15) / vec3(15.0, 31.0, 15.0);
        on = horse(own, normal, paint.a, gleam * gleam, (small & 1) == 1);
    }
    pixel = vec4(depth == 1.0 ? sqrt(skyAt(normalize(ray))) : lit(on, position), 1.0);
}
#endif
