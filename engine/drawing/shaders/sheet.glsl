// Puts the sheet on which the world was drawn into the window, PLAIN or with SMOOTH edges, or those onto another that is as fine. Around what
// stands there ALONE one sees through it.
#ifdef ALONE
#define SMOOTH 5
#endif

#ifdef VERTEX
noperspective out vec2 at;
void main()
{
    at = vec2(gl_VertexID == 1 ? 2.0 : 0.0, gl_VertexID == 2 ? 2.0 : 0.0); // one triangle over the whole screen
    gl_Position = vec4(at * 2.0 - 1.0, 0.0, 1.0);
}
#endif

#ifdef FRAGMENT
noperspective in vec2 at;
out vec4 pixel;
uniform sampler2D picture;

#ifdef SMOOTH
// Single texels take a processor a third of a look in between.
vec4 look(ivec2 spot) { return texelFetch(picture, clamp(spot, ivec2(0), textureSize(picture, 0) - 1), 0); }

#ifdef ALONE
float bright(vec4 color) { return dot(color.rga, vec3(0.35, 0.65, -1.5)) + 1.5; } // nothing is brighter than anything, or a dark edge would stay rough
#else
float bright(vec4 color) { return dot(color.rg, vec2(0.35, 0.65)); }
#endif

float bright(ivec2 spot) { return bright(look(spot)); }

struct Edge
{
    ivec2 spot, beyond, along;
    float both, end; // how bright the two sides are together, and what change ends it
    vec2 way, change; // back and ahead
};

// Without a loop and its branches, since a processor waits longer for them than for a few looks too many.
void follow(inout Edge edge, int way)
{
    ivec2 away = edge.along * way;
    vec2 change = vec2(bright(edge.spot - away) + bright(edge.beyond - away), bright(edge.spot + away) + bright(edge.beyond + away)) - edge.both;
    bool isBack = abs(edge.change.x) < edge.end, isAhead = abs(edge.change.y) < edge.end;
    edge.way = vec2(isBack ? float(way) : edge.way.x, isAhead ? float(way) : edge.way.y);
    edge.change = vec2(isBack ? change.x : edge.change.x, isAhead ? change.y : edge.change.y);
}

// An edge is followed to both its ends, up to SMOOTH pixels. So one knows how much of a pixel lies beyond it, and takes as much from the
// neighbour there: the way to it.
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
    bool isFirst = steps.x > steps.y;
    ivec2 across = (isFirst ? 1 : -1) * (isLevel ? up : right);
    float both = own + (isFirst ? sides.x : sides.y);
    vec2 next = isLevel ? vec2(w, e) + (isFirst ? vec2(nw, ne) : vec2(sw, se)) : vec2(s, n) + (isFirst ? vec2(se, ne) : vec2(sw, nw));
    Edge edge = Edge(spot, spot + across, isLevel ? right : up, both, 0.5 * max(steps.x, steps.y), vec2(1.0), next - both);
    follow(edge, 2);
#if SMOOTH > 4
    follow(edge, 3);
#endif
    follow(edge, SMOOTH);
    bool isCut = (edge.way.x < edge.way.y ? edge.change.x : edge.change.y) < 0.0 != 2.0 * own < both;
    float mean = (2.0 * (n + s + e + w) + ne + nw + se + sw) / 12.0, lone = smoothstep(0.0, 1.0, abs(mean - own) / contrast); // as a blade of grass
    float share = max(isCut ? 0.5 - min(edge.way.x, edge.way.y) / (edge.way.x + edge.way.y) : 0.0, 0.7 * lone * lone);
    return isEdge ? share * vec2(across) : vec2(0.0);
}

void main()
{
    ivec2 spot = ivec2(gl_FragCoord.xy);
    vec2 way = borrowed(spot);
    pixel = mix(look(spot), look(spot + ivec2(sign(way))), abs(way.x + way.y));
#ifndef ALONE
    pixel.a = 1.0;
#endif
}
#else
void main() { pixel = vec4(textureLod(picture, at, 0.0).rgb, 1.0); }
#endif
#endif
