// One picture that covers the window.
#ifdef VERTEX
uniform vec2 part; // how much of its width and height is seen
out vec2 at;
void main()
{
    vec2 corner = vec2(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0);
    at = 0.5 + corner * vec2(0.5, -0.5) * part;
    gl_Position = vec4(corner, 0.0, 1.0);
}
#endif

#ifdef FRAGMENT
in vec2 at;
out vec4 pixel;
uniform sampler2D picture;
void main() { pixel = vec4(texture(picture, at).rgb, 1.0); }
#endif
