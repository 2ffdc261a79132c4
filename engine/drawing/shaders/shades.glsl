// Two of the coarse levels of the heights side by side, so that one look finds both.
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
void main() { pixel = vec4(textureLod(heights, spot, 2.0).r, textureLod(heights, spot, 3.5).r, 0.0, 0.0) / TALL; }
#endif
