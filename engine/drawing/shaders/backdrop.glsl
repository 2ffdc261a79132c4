// What lies behind a screen, out of focus (Backdrop.cs).
#ifdef VERTEX
out vec2 uv;
void main()
{
    vec2 corner = vec2(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0);
    uv = corner * 0.5 + 0.5;
    gl_Position = vec4(corner, 0.0, 1.0);
}
#endif

#ifdef FRAGMENT
in vec2 uv;
uniform sampler2D world;
uniform float blur;
out vec4 pixel;

void main()
{
    vec2 near = exp2(blur) / vec2(textureSize(world, 0)); // nine taps hide the squares of the smaller copy
    vec4 sum = textureLod(world, uv, blur) * 4.0;
    for (int i = 0; i < 4; i++)
    {
        vec2 side = near * vec2(i < 2 ? i * 2 - 1 : 0, i < 2 ? 0 : i * 2 - 5);
        sum += textureLod(world, uv + side, blur) * 2.0 + textureLod(world, uv + vec2(side.x - side.y, side.x + side.y), blur);
    }
    pixel = sum / 16.0;
}
#endif
