// Puts the sheet on which the world was drawn into the window, or with SMOOTH edges onto another that is as fine.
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

#ifdef SMOOTH
// Single texels take a processor a third of a look in between.
vec3 look(ivec2 spot) { return texelFetch(picture, clamp(spot, ivec2(0), textureSize(picture, 0) - 1), 0).rgb; }

float bright(vec3 color) { return dot(color.rg, vec2(0.35, 0.65)); }

float bright(ivec2 spot) { return bright(look(spot)); }

// An edge is followed to both its ends. So one knows how much of a pixel lies beyond it, and takes as much from the neighbour there: the way to it.
vec2 borrowed(ivec2 spot)
{
    const ivec2 right = ivec2(1, 0), up = ivec2(0, 1);
    float own = bright(spot), n = bright(spot + up), s = bright(spot - up), e = bright(spot + right), w = bright(spot - right);
    float most = max(own, max(max(n, s), max(e, w))), contrast = most - min(own, min(min(n, s), min(e, w)));
    bool isEdge = contrast > max(0.08, most * 0.125);
    float ne = bright(spot + right + up), sw = bright(spot - right - up), nw = bright(spot - right + up), se = bright(spot + right - up);
    bool isLevel = 2.0 * abs(n + s - 2.0 * own) + abs(nw + sw - 2.0 * w) + abs(ne + se - 2.0 * e)
        >= 2.0 * abs(w + e - 2.0 * own) + abs(nw + ne - 2.0 * n) + abs(sw + se - 2.0 * s);
    vec2 sides = isLevel ? vec2(n, s) : vec2(e, w), steps = abs(sides - own);
    ivec2 along = isLevel ? right : up, across = (steps.x > steps.y ? 1 : -1) * (1 - along), beyond = spot + across;
    float both = own + (steps.x > steps.y ? sides.x : sides.y), end = 0.5 * max(steps.x, steps.y);
    ivec2 way = ivec2(0);
    vec2 change = vec2(0.0); // back and ahead
    for (int i = 0; i < 4 && isEdge && min(abs(change.x), abs(change.y)) < end; i++)
    {
        int next = i < 3 ? 1 : 2;
        if (abs(change.x) < end) change.x = bright(spot - along * (way.x += next)) + bright(beyond - along * way.x) - both;
        if (abs(change.y) < end) change.y = bright(spot + along * (way.y += next)) + bright(beyond + along * way.y) - both;
    }
    bool isCut = (way.x < way.y ? change.x : change.y) < 0.0 != 2.0 * own < both;
    float mean = (2.0 * (n + s + e + w) + ne + nw + se + sw) / 12.0, lone = smoothstep(0.0, 1.0, abs(mean - own) / contrast); // as a blade of grass
    float share = max(isCut ? 0.5 - float(min(way.x, way.y)) / float(way.x + way.y) : 0.0, 0.7 * lone * lone);
    return isEdge ? share * vec2(across) : vec2(0.0);
}

void main()
{
    ivec2 spot = ivec2(gl_FragCoord.xy);
    vec2 way = borrowed(spot);
    pixel = vec4(mix(look(spot), look(spot + ivec2(sign(way))), abs(way.x + way.y)), 1.0);
}
#else
void main() { pixel = vec4(textureLod(picture, at, 0.0).rgb, 1.0); }
#endif
#endif
