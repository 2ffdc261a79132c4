// The part of a screen that has not changed (KeptScreen.cs).
#ifdef VERTEX
layout(location = 0) in vec4 box; // two of its corners
void main() { gl_Position = vec4(gl_VertexID % 2 == 0 ? box.x : box.z, gl_VertexID < 2 ? box.y : box.w, 0.0, 1.0); }
#endif

#ifdef FRAGMENT
uniform sampler2D picture;
out vec4 pixel;
void main() { pixel = texelFetch(picture, ivec2(gl_FragCoord.xy), 0); }
#endif
