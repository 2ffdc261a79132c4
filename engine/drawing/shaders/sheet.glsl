// Puts the sheet on which the world was drawn into the window.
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

float bright(vec3 color) { return dot(color, vec3(0.3, 0.59, 0.11)); }

void main()
{
    vec3 color = textureLod(picture, at, 0.0).rgb;
#ifdef SMOOTH
    // Where four neighbours differ, a mean along the edge that runs between them.
    vec2 one = 1.0 / vec2(textureSize(picture, 0));
    float nw = bright(textureLod(picture, at + vec2(-0.5, 0.5) * one, 0.0).rgb), ne = bright(textureLod(picture, at + vec2(0.5, 0.5) * one, 0.0).rgb);
    float sw = bright(textureLod(picture, at + vec2(-0.5, -0.5) * one, 0.0).rgb), se = bright(textureLod(picture, at + vec2(0.5, -0.5) * one, 0.0).rgb);
    float own = bright(color), least = min(own, min(min(nw, ne), min(sw, se))), most = max(own, max(max(nw, ne), max(sw, se)));
    for (bool isEdge = most - least > 0.06; isEdge; isEdge = false) // a processor leaves out a loop, but never an "if"
    {
        vec2 along = vec2(sw + se - nw - ne, nw + sw - ne - se);
        along = clamp(along / (min(abs(along.x), abs(along.y)) + 0.03 * (nw + ne + sw + se) + 0.008), -8.0, 8.0) * one;
        vec3 near = 0.5 * (textureLod(picture, at - along / 6.0, 0.0).rgb + textureLod(picture, at + along / 6.0, 0.0).rgb);
        vec3 far = 0.5 * near + 0.25 * (textureLod(picture, at - along / 2.0, 0.0).rgb + textureLod(picture, at + along / 2.0, 0.0).rgb);
        float mean = bright(far);
        color = mean < least || mean > most ? near : far; // the wider one has met something else
    }
#endif
    pixel = vec4(color, 1.0);
    gl_FragDepth = textureLod(depths, at, 0.0).r;
}
#endif
