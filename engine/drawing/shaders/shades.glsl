// Two of the coarse levels of the heights and the lamps side by side, so that one look finds all.
#ifdef VERTEX
out vec2 spot;
void main()
{
    spot = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0);
    gl_Position = vec4(spot * 2.0 - 1.0, 0.0, 1.0);
}
#else
in vec2 spot;
out vec4 pixel;
uniform sampler2D lamps;

void main() { pixel = vec4(vec2(textureLod(heights, spot, 2.0).r, textureLod(heights, spot, 3.5).r) / TALL, textureLod(lamps, spot, 0.0).r, 1.0); }
#endif
