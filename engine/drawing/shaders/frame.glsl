// Put before every other shader of the world. The block is the same as in FrameBlock.cs.
layout(std140) uniform Frame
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
    vec4 screen;          // width, height in pixels
    vec4 land;            // where the maps of the ground begin, and 1 / their size
};

vec3 skyAt(vec3 direction)
{
    vec3 sky = mix(fogColor.rgb, vec3(0.28, 0.52, 0.74), smoothstep(0.0, 0.45, direction.y));
    float toSun = max(dot(direction, sunDirection.xyz), 0.0), near = toSun * toSun * toSun;
    return sky + sunColor.rgb * 0.12 * near * near * near * near;
}

vec3 wind(vec3 position) // how far a leaf there is blown
{
    float gust = sin(position.x * 0.35 + position.z * 0.2 - eye.w * 1.3) * 0.5 + 0.5;
    return vec3(0.7, 0.0, 0.4) * (0.06 + 0.1 * gust) * sin(eye.w * 2.1 + position.x * 1.7 + position.z * 2.3) + vec3(0.08, 0.0, 0.04) * gust;
}

uniform sampler2D heights; // how high things stand above the ground, up to TALL metres; the coarse levels are averages
const float TALL = 1.5;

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
uniform sampler2D shades; // how high things stand around a spot, and further around
uniform sampler2D lamps;
uniform sampler2D detail; // of the ground, repeating: strokes, crumbs, drift

float sunlight(vec3 position, vec3 normal)
{
#ifdef NO_SHADOWS
    return 1.0;
#else
    vec3 p = (sunProjection * vec4(position + normal * 0.04, 1.0)).xyz * 0.5 + 0.5;
    if (p.x < 0.0 || p.y < 0.0 || p.x > 1.0 || p.y > 1.0 || p.z > 1.0) return 1.0;
    vec3 aside = vec3(1.6 / vec2(textureSize(shadowMap, 0)), 0.0), across = vec3(-aside.x, aside.y, 0.0);
    float lit = 0.0, looks = 0.0;
    do // four looks, and four more only at the edge of a shadow, where they differ
    {
        lit += textureLod(shadowMap, p + aside, 0.0) + textureLod(shadowMap, p - aside, 0.0)
            + textureLod(shadowMap, p + across, 0.0) + textureLod(shadowMap, p - across, 0.0);
        looks += 4.0;
        aside.y = across.x = 0.0;
    }
    while (looks < 8.0 && lit > 0.0 && lit < 4.0);
    return lit / looks;
#endif
}

// Nearly a sine of so many turns, for a tenth of its price.
float wave(float turns)
{
    float way = abs(2.0 * fract(turns - 0.25) - 1.0);
    return way * way * (6.0 - 4.0 * way) - 1.0;
}

// Small clouds pass before the sun, wherever there is a land below.
float clouds(vec2 at)
{
    if (land.z == 0.0) return 0.0;
    at = (at * 0.05 + eye.w * vec2(0.045, 0.02)) / 6.2832;
    return smoothstep(0.52, 0.86, 0.5 + 0.27 * wave(at.x * 2.1 + 0.255 * wave(at.y * 1.3)) + 0.23 * wave(at.y * 2.7 + 0.191 * wave(at.x * 1.1 + 0.159)));
}

// Soft shade beside and below what stands higher than a spot, which lies itself "lift" above its ground.
float open(vec3 position, float lift)
{
    if (land.z == 0.0) return 1.0;
    vec2 shade = smoothstep(0.0, 1.4, textureLod(shades, (position.xz - land.xy) * land.z, 0.0).rg * TALL - lift);
    return 1.0 - 0.45 * shade.x - 0.15 * shade.y;
}

// "free" is how much of the sky reaches the spot, "gloss" how much the sun mirrors in it.
vec3 shade(vec3 albedo, vec3 position, vec3 normal, float free, float gloss, vec3 glow)
{
    vec3 toEye = eye.xyz - position;
    float distance = length(toEye);
    toEye /= distance;
    float sun = clamp(dot(normal, sunDirection.xyz) * 0.8 + 0.2, 0.0, 1.0); // light that wraps a little around the shapes
#ifdef SKINNED
    const float inShadow = 0.35; // whoever lives is never lost under a tree
#else
    const float inShadow = 0.0;
#endif
    if (sun > 0.0) sun *= mix(inShadow, 1.0, sunlight(position, normal)) * (1.0 - 0.14 * clouds(position.xz));
    vec3 light = mix(groundColor.rgb, skyColor.rgb, normal.y * 0.5 + 0.5) * free + sunColor.rgb * sun;
    if (lampColor.r > 0.0) light += lampColor.rgb * textureLod(lamps, (position.xz - land.xy) * land.z, 0.0).r * (0.8 + 0.2 * normal.y) * free;
    float rim = 1.0 - max(dot(normal, toEye), 0.0);
    rim *= rim * rim;
    vec3 color = albedo * light + skyColor.rgb * rim * 0.1 * free + glow * rim;
    if (gloss > 0.0) color += sunColor.rgb * sun * gloss * pow(max(dot(normal, normalize(toEye + sunDirection.xyz)), 0.0), gloss > 0.5 ? 60.0 : 12.0);
    vec3 over = max(color - 0.75, 0.0); // bright things keep their shape instead of burning out
    color = min(color, 0.75) + over / (1.0 + 2.0 * over);
    float haze = distance * fogColor.w, fog = 1.0 - exp(-haze * haze);
    return sqrt(max(mix(color, skyAt(-toEye), fog), 0.0));
}
#endif
