// Put before every other shader of the world.

#if defined(GLASS) && defined(VERTEX)
invariant gl_Position; // it is drawn twice, by two programs
#endif

// A processor looks up each number of a uniform block anew for every pixel, and that can take longer than all the rest. What covers the whole
// picture has them HANDED over by the corners instead.
#ifdef HANDED
#define HANDED_OVER { flat mat4 sunProjection; flat vec4 eye, sunDirection, sunColor, skyColor, groundColor, lampColor, fogColor, screen, land; }
#endif

#if defined(HANDED) && defined(FRAGMENT)
in Handed HANDED_OVER;
#else
layout(std140) uniform Frame // the same as in FrameBlock.cs
{
    mat4 viewProjection;
    mat4 viewRays;        // from clip space back to the world, for the sky
    mat4 sunProjection;   // from the world to the shadow map
    vec4 eye;             // w: time
    vec4 sunDirection;    // toward the sun
    vec4 sunColor;
    vec4 skyColor;        // light from above
    vec4 groundColor;     // light from below
    vec4 lampColor;       // where the lamps shine brightest
    vec4 fogColor;        // w: how thick
    vec4 screen;          // width, height in pixels; metres to the nearest and farthest that is seen
    vec4 land;            // where the maps of the ground begin, and 1 / their size; w: 1 if there is a sky
    vec4 room;            // made for somebody: where he is in pixels, how far from the eye, and 1 / half of its width
    vec4 ways[4];         // of that room, from him to what he is to see: as long in pixels, so much further from the eye, and 1 / the square of its length
};
#endif

#if defined(HANDED) && defined(VERTEX)
out Handed HANDED_OVER handed;

void handOver()
{
    handed.sunProjection = sunProjection;
    handed.eye = eye;
    handed.sunDirection = sunDirection;
    handed.sunColor = sunColor;
    handed.skyColor = skyColor;
    handed.groundColor = groundColor;
    handed.lampColor = lampColor;
    handed.fogColor = fogColor;
    handed.screen = screen;
    handed.land = land;
}
#endif

vec3 skyAt(vec3 direction)
{
    vec3 sky = mix(fogColor.rgb, vec3(0.28, 0.52, 0.74), smoothstep(0.0, 0.45, direction.y));
    float toSun = max(dot(direction, sunDirection.xyz), 0.0), near = toSun * toSun * toSun;
    return sky + sunColor.rgb * 0.12 * near * near * near * near;
}

#ifdef VERTEX
// One triangle over the whole screen. The answer is the way from the eye to the far end of the view there.
vec3 everywhere(float depth)
{
    vec2 corner = vec2(gl_VertexID == 1 ? 3.0 : -1.0, gl_VertexID == 2 ? 3.0 : -1.0);
    vec4 far = viewRays * vec4(corner, 1.0, 1.0);
    gl_Position = vec4(corner, depth, 1.0);
    return far.xyz / far.w - eye.xyz;
}
#endif

// Nearly a sine of so many turns, for a tenth of its price.
float wave(float turns)
{
    float way = abs(2.0 * fract(turns - 0.25) - 1.0);
    return way * way * (6.0 - 4.0 * way) - 1.0;
}

vec3 wind(vec3 position) // how far a leaf there is blown
{
    float gust = wave(dot(position.xz, vec2(0.056, 0.032)) - eye.w * 0.207) * 0.5 + 0.5;
    float sway = wave(dot(position.xz, vec2(0.271, 0.366)) + eye.w * 0.334);
    return vec3(0.7, 0.0, 0.4) * (0.06 + 0.1 * gust) * sway + vec3(0.08, 0.0, 0.04) * gust;
}

// The direction as a spot on a body of eight sides that was laid flat.
vec2 flattened(vec3 normal)
{
    vec2 spot = normal.xz / (abs(normal.x) + abs(normal.y) + abs(normal.z));
    if (normal.y < 0.0) spot = (1.0 - abs(spot.yx)) * vec2(spot.x < 0.0 ? -1.0 : 1.0, spot.y < 0.0 ? -1.0 : 1.0);
    return spot * 0.5 + 0.5;
}

uniform sampler2D heights; // how high things stand above the ground, up to TALL metres; the coarse levels are averages
const float TALL = 1.5;
const float ROOF = 0.65; // stands for that of a house: no grass grows through the floor under it

uniform sampler2D sleep;

// From 0 to 1: how deeply the land sleeps there.
float asleep(vec2 at)
{
    return land.z == 0.0 ? 0.0 : textureLod(sleep, (at - land.xy) * land.z, 0.0).r;
}

// What dust and weather make of a colour.
vec3 faded(vec3 color, float sleep)
{
    return mix(color, dot(color, vec3(0.3, 0.5, 0.2)) * vec3(0.92, 0.9, 0.8), 0.5 * sleep);
}

#ifdef FRAGMENT
uniform sampler2DShadow shadowMap;
uniform sampler2D shades; // how high things stand around a spot, and further around, and how much light the lamps give
uniform sampler2D detail; // of the ground, repeating: strokes, crumbs, drift

float sunlight(vec3 position, vec3 normal)
{
#ifdef NO_SHADOWS
    return 1.0;
#else
    vec3 p = (sunProjection * vec4(position + normal * 0.04, 1.0)).xyz * 0.5 + 0.5;
    if (p.x < 0.0 || p.y < 0.0 || p.x > 1.0 || p.y > 1.0 || p.z > 1.0) return 1.0;
    vec2 texel = 1.0 / vec2(textureSize(shadowMap, 0)); // the looks lie so that the gaps in the shadow of what fades even out
#ifdef CRISP_SHADOWS
    vec2 aside = vec2(0.0);
    float lit = 0.0, looks = 0.0;
    do // one look, and three more only at an edge: a processor skips the further rounds of a loop, and nothing else
    {
        lit += textureLod(shadowMap, p + vec3(aside, 0.0), 0.0);
        looks += 1.0;
        aside = vec2(looks < 3.0 ? texel.x : 0.0, looks > 1.0 ? texel.y : 0.0);
    }
    while (looks < 4.0 && lit > 0.0 && lit < looks);
    return lit / looks;
#else
    vec3 aside = vec3(1.5 * texel, 0.0);
    vec3 across = vec3(-aside.x, aside.y, 0.0);
    float lit = 0.0, looks = 0.0;
    do // four looks, and four more only at the edge of a shadow, where they differ
    {
        lit += textureLod(shadowMap, p + aside, 0.0) + textureLod(shadowMap, p - aside, 0.0)
            + textureLod(shadowMap, p + across, 0.0) + textureLod(shadowMap, p - across, 0.0);
        looks += 4.0;
        aside.y /= 3.0;
        across.x /= 3.0;
    }
    while (looks < 8.0 && lit > 0.0 && lit < 4.0);
    return lit / looks;
#endif
#endif
}

// Small clouds pass before the sun, wherever there is a land below.
float clouds(vec2 at)
{
#ifdef NO_SHADOWS
    return 0.0;
#endif
    if (land.z == 0.0) return 0.0;
    at = (at * 0.05 + eye.w * vec2(0.045, 0.02)) / 6.2832;
    return smoothstep(0.52, 0.86, 0.5 + 0.27 * wave(at.x * 2.1 + 0.255 * wave(at.y * 1.3)) + 0.23 * wave(at.y * 2.7 + 0.191 * wave(at.x * 1.1 + 0.159)));
}

// Soft shade beside and below what stands higher than a spot, which lies itself "lift" above its ground.
float open(vec2 heights, float lift)
{
    vec2 shade = smoothstep(0.0, 1.4, heights * TALL - lift);
    return 1.0 - 0.45 * shade.x - 0.15 * shade.y;
}

// What a surface is like where light falls on it.
struct Surface
{
    vec3 paint;
    vec3 normal;
    float free;   // how much of the sky its own thing leaves it
    bool lives;
    float lift;   // metres above the ground that its thing stands on
    float shines; // by itself
    float gloss;  // how much the sun mirrors in it
    vec3 glow;    // of its rim
};

Surface thing(vec3 paint, vec3 normal, float free, float lift, float shines) { return Surface(paint, normal, free, false, lift, shines, 0.0, vec3(0.0)); }

Surface somebody(vec3 paint, vec3 normal, float free)
{
    vec3 glow = (vec3(0.5, 0.45, 0.36) + paint * 0.5) * smoothstep(-0.5, 0.6, normal.y); // a rim of light lifts whoever lives from the ground
    return Surface(paint, normal, free, true, 0.0, 0.0, 0.0, glow);
}

Surface horse(vec3 paint, vec3 normal, float free, vec3 gleam, bool isEye)
{
    Surface own = somebody(paint, normal, free);
    own.glow += gleam;
    own.gloss = isEye ? 1.0 : 0.07; // eyes are wet, coats are silky
    return own;
}

vec3 lit(Surface on, vec3 position)
{
    vec3 toEye = eye.xyz - position;
    float distance = length(toEye);
    toEye /= distance;
    vec4 around = land.z == 0.0 ? vec4(0.0) : textureLod(shades, (position.xz - land.xy) * land.z, 0.0);
    float free = on.free * (on.lives ? 1.0 : open(around.rg, on.lift));
    float sun = clamp(dot(on.normal, sunDirection.xyz) * 0.8 + 0.2, 0.0, 1.0); // light that wraps a little around the shapes
    if (sun > 0.0) // whoever lives is never lost under a tree
        sun *= mix(on.lives ? 0.35 : 0.0, 1.0, sunlight(position, on.normal)) * (1.0 - 0.14 * clouds(position.xz));
    vec3 light = mix(groundColor.rgb, skyColor.rgb, on.normal.y * 0.5 + 0.5) * free + sunColor.rgb * sun;
    light += lampColor.rgb * around.b * (0.8 + 0.2 * on.normal.y) * free;
    float facing = max(dot(on.normal, toEye), 0.0), rim = 1.0 - facing;
    rim *= rim * rim;
    vec3 color = on.paint * light + skyColor.rgb * rim * 0.1 * free + on.glow * rim;
    vec3 between = toEye + sunDirection.xyz;
    float mirrored = max(dot(on.normal, between), 0.0), m2 = mirrored * mirrored / dot(between, between), m4 = m2 * m2, m12 = m4 * m4 * m4;
    color += sunColor.rgb * (sun * on.gloss * (on.gloss > 0.5 ? m12 * m12 * m12 * m12 * m12 : m12)); // eyes have small lights
    vec3 over = max(color - 0.75, 0.0); // bright things keep their shape instead of burning out
    color = min(color, 0.75) + over / (1.0 + 2.0 * over);
    float haze = distance * fogColor.w, fog = 1.0 - exp(-haze * haze);
    color = sqrt(max(mix(color, skyAt(-toEye), fog), 0.0));
    if (on.shines > 0.0) // and the flame shows through the middle
        color = mix(color, sqrt(on.paint) + 0.25 * facing * facing, min(0.35 + lampColor.r, 1.0) * on.shines);
    return color;
}

// Where the processor draws, shapes are UNLIT: they only leave what they are like, and light.glsl works out the light once for each pixel.
const int THING = 0, LAMP = 1, SOMEBODY = 2, HORSE = 3;

#ifdef UNLIT
layout(location = 0) out vec4 paint;
layout(location = 1) out vec4 form;

// Its kind says what the two numbers mean, one up to 255 and one up to 63. The normal may have any length.
vec4 formOf(vec3 normal, int kind, float large, float small)
{
    return vec4(flattened(normal), large / 255.0, (float(kind) * 64.0 + small) / 255.0);
}

void leave(vec3 own, vec3 normal, float free, int kind, float large, float small)
{
    paint = vec4(sqrt(own), free);
    form = formOf(normal, kind, large, small);
}
#endif
#endif
