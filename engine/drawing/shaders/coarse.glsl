#ifdef VERTEX
out vec2 at;
void main()
{
    at = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0); // one triangle over the whole screen
    gl_Position = vec4(at * 2.0 - 1.0, 0.0, 1.0);
}
#endif

#ifdef FRAGMENT
in vec2 at;
out vec4 pixel;
uniform sampler2D picture;
uniform sampler2D depths; // for the canvases in the world, which are drawn afterwards and in full
void main()
{
    pixel = vec4(texture(picture, at).rgb, 1.0);
    gl_FragDepth = texture(depths, at).r;
}
#endif
