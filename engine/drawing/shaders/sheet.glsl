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

float bright(vec3 color) { return dot(color.rg, vec2(0.35, 0.65)); }

float bright(vec2 at) { return bright(textureLod(picture, at, 0.0).rgb); }

// Of a neighbour, which takes a processor far less than a look in between.
float bright(int right, int up)
{
    ivec2 size = textureSize(picture, 0);
    return bright(texelFetch(picture, clamp(ivec2(at * vec2(size)) + ivec2(right, up), ivec2(0), size - 1), 0).rgb);
}

void main()
{
    vec3 color = textureLod(picture, at, 0.0).rgb;
#ifdef SMOOTH
    // An edge is followed to both its ends. So one knows how much of this pixel lies beyond it, and takes as much from the neighbour there.
    float own = bright(color), n = bright(0, 1), s = bright(0, -1), e = bright(1, 0), w = bright(-1, 0);
    float most = max(own, max(max(n, s), max(e, w))), contrast = most - min(own, min(min(n, s), min(e, w)));
    bool isEdge = contrast > max(0.08, most * 0.125);
    float ne = bright(1, 1), sw = bright(-1, -1), nw = bright(-1, 1), se = bright(1, -1);
    bool isLevel = 2.0 * abs(n + s - 2.0 * own) + abs(nw + sw - 2.0 * w) + abs(ne + se - 2.0 * e)
        >= 2.0 * abs(w + e - 2.0 * own) + abs(nw + ne - 2.0 * n) + abs(sw + se - 2.0 * s);
    vec2 sides = isLevel ? vec2(n, s) : vec2(e, w), steps = abs(sides - own);
    vec2 one = 1.0 / vec2(textureSize(picture, 0)), along = isLevel ? vec2(one.x, 0.0) : vec2(0.0, one.y);
    vec2 across = (one - along) * (steps.x > steps.y ? 1.0 : -1.0), edge = at + 0.5 * across;
    float middle = 0.5 * (own + (steps.x > steps.y ? sides.x : sides.y)), end = 0.25 * max(steps.x, steps.y);
    vec2 way = vec2(0.0), change = vec2(0.0); // back and ahead
    for (int i = 0; i < 4 && isEdge && min(abs(change.x), abs(change.y)) < end; i++)
    {
        float next = i < 3 ? 1.0 : 2.0;
        if (abs(change.x) < end) change.x = bright(edge - along * (way.x += next)) - middle;
        if (abs(change.y) < end) change.y = bright(edge + along * (way.y += next)) - middle;
    }
    bool isCut = (way.x < way.y ? change.x : change.y) < 0.0 != own < middle;
    float mean = (2.0 * (n + s + e + w) + ne + nw + se + sw) / 12.0, lone = smoothstep(0.0, 1.0, abs(mean - own) / contrast); // as a blade of grass
    float share = max(isCut ? 0.5 - min(way.x, way.y) / (way.x + way.y) : 0.0, 0.7 * lone * lone);
    if (isEdge) color = textureLod(picture, at + across * share, 0.0).rgb;
#endif
    pixel = vec4(color, 1.0);
    gl_FragDepth = textureLod(depths, at, 0.0).r;
}
#endif
