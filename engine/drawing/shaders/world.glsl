// Everything that stands or moves in the world. SKINNED follows bones, COATED also wears a material. WEATHERED is for water and for
// what stands in a sleeping land: what all others would pay for moss and froth is more than for the rest of their light.
// As GLASS one sees through it, and first only its FRONT counts; as a VEIL it makes room for somebody, and is CUT off above what stays of it.
// As SHADOW only its depth counts, and that of what is FADING has gaps; as HEIGHTS only how high it stands, as OUTLINE only its back, pushed to all
// sides.
#if defined(UNLIT) && !defined(WEATHERED) && !defined(COATED)
#define PLAIN // all that its pixels leave is worked out at its corners
#endif

const int SHINING = 1, FLOWING = 2;
const float BLOOM = 0.3, BASE = 0.1; // metres: flowers rise so far above what stays of a thing, and what lies on that may begin so much lower
const float SOLE = 0.015; // metres
const float LEFT = 0.9, NEAR = 4.0; // of what makes room, beside that; metres from the eye, up to which nothing is
const float BELOW = 1.6; // times as near the room ends below him: a trunk or a door that stands before his feet hides nothing of him
const float LEVEL = 0.8; // of a normal's height: water that lies less flat falls from above
#if (defined(GLASS) || defined(CUT) || defined(FADING)) && !defined(SKINNED)
#define FOOTED // something of it may stay
#endif

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec4 normal; // w: how open the place is to the sky
layout(location = 2) in vec4 color;  // w: how much the tint counts
layout(location = 3) in vec4 skin;   // bone, bone, weight, weight; without bones x tells how far the wind moves it, y its finish
layout(location = 4) in vec2 sheet;  // in the store of meshes x is the number of its mesh
layout(location = 5) in vec3 shape1; // how far it moves for the other shapes
layout(location = 6) in vec3 shape2;
layout(location = 7) in int first;   // the same for all; below zero many meshes are drawn at once: -1 the first instance of each, -2 the second
uniform samplerBuffer instances;     // six texels each, as in Instance.cs
uniform isamplerBuffer firsts;       // where the instances of each mesh of the store begin
uniform sampler2D bones;             // a line for each figure, three texels for each bone
out vec3 worldPosition;
out vec3 worldNormal;
out vec3 albedo;
out vec2 place;
out float lift;                      // above the ground that the thing stands on
out float free;
#ifdef WEATHERED
out float slumber;
#endif
#ifdef FOOTED
out float over;                      // what stays of it
#endif
flat out int finish;                 // as in Finish.cs
flat out vec4 flash;
flat out vec2 wears;                 // how opaque it is, and the line of its material; what fades or is seen from above has Instance.Keep there
#ifdef PLAIN
out vec4 left;                       // its paint, as it is left
out vec4 faces;                      // its normal; w: its lift, and 2 more if it shines
#endif

#ifdef OUTLINE
const float OutlineWidth = 0.01, OutlineSides = 8.0; // the width is that of half the window's height
const float OutlineAhead = 0.25; // metres: or the ground would hide it before a thing that lies flat
#endif

void main()
{
#ifdef OUTLINE
    int at = 6 * first; // one thing, drawn once for each side
#else
    int at = 6 * (first >= 0 ? first + gl_InstanceID : texelFetch(firsts, int(sheet.x * 65535.0 + 0.5)).x - first - 1);
#endif
    vec4 row0 = texelFetch(instances, at), row1 = texelFetch(instances, at + 1), row2 = texelFetch(instances, at + 2), tint = texelFetch(instances, at + 3);
    flash = texelFetch(instances, at + 4);
    vec4 last = texelFetch(instances, at + 5);
    wears = last.xy;

    vec4 p = vec4(position + shape1 * last.z + shape2 * last.w, 1.0), n = vec4(normal.xyz, 0.0);
#ifdef SKINNED
    ivec2 a = ivec2(int(skin.x) * 3, int(tint.w)), b = ivec2(int(skin.y) * 3, int(tint.w));
    vec2 weight = skin.zw / 255.0;
    vec4 r0 = texelFetch(bones, a, 0) * weight.x + texelFetch(bones, b, 0) * weight.y;
    vec4 r1 = texelFetch(bones, a + ivec2(1, 0), 0) * weight.x + texelFetch(bones, b + ivec2(1, 0), 0) * weight.y;
    vec4 r2 = texelFetch(bones, a + ivec2(2, 0), 0) * weight.x + texelFetch(bones, b + ivec2(2, 0), 0) * weight.y;
    p = vec4(dot(r0, p), dot(r1, p), dot(r2, p), 1.0);
    n = vec4(dot(r0, n), dot(r1, n), dot(r2, n), 0.0);
#endif
    worldPosition = vec3(dot(row0, p), dot(row1, p), dot(row2, p));
    worldNormal = vec3(dot(row0, n), dot(row1, n), dot(row2, n));
#ifndef SKINNED
    worldPosition += wind(worldPosition) * skin.x / 255.0;
#endif
    lift = worldPosition.y - row1.w;
#if defined(FOOTED) || defined(WEATHERED)
    bool falls = int(skin.y) == FLOWING && worldNormal.y < LEVEL;
#endif
#ifdef FOOTED
    over = wears.y > 0.0 ? lift - wears.y - (skin.x > 0.0 ? BLOOM : 0.0) : 0.0;
    if (wears.y > 0.0 && falls) over = 1.0; // it goes with what it springs from
    if (wears.y > 0.0) worldPosition.y = max(worldPosition.y, row1.w + SOLE); // one sees into it, and its bottom would flicker with the ground
    if (wears.y < 0.0) worldPosition.y -= 0.97 * max(lift - mix(-wears.y, 4.0, wears.x), 0.0); // it sinks, and rises again
#endif
#ifdef CUT
    gl_ClipDistance[0] = -over;
#elif defined(GLASS)
    gl_ClipDistance[0] = 1.0;
#ifdef FOOTED
    if (wears.y > 0.0) gl_ClipDistance[0] = over;
#endif
#endif
    albedo = color.rgb * color.rgb * mix(vec3(1.0), tint.rgb, color.a);
#ifdef WEATHERED
    slumber = tint.w < 0.0 && !falls ? asleep(worldPosition.xz) : 0.0; // falling water never does
    float leafy = step(1.0, skin.x) * slumber; // what the wind moves is alive: it does not fade, but stays green without its blossoms
    albedo = mix(faded(albedo, slumber), vec3(0.30, 0.62, 0.26) * (0.18 + 0.5 * dot(albedo, vec3(0.3, 0.5, 0.2))) * 1.3, 0.85 * leafy);
    slumber -= leafy; // nor does moss grow on it
#endif
    finish = int(skin.y);
    place = sheet;
    free = normal.w;
#ifdef PLAIN
    left = vec4(sqrt(albedo), free);
    faces = vec4(worldNormal, clamp(lift / TALL, 0.0, 1.0) + (finish == SHINING ? 2.0 : 0.0));
#endif
#ifdef SHADOW
    gl_Position = sunProjection * vec4(worldPosition, 1.0);
#else
    gl_Position = viewProjection * vec4(worldPosition, 1.0);
#endif
#ifdef OUTLINE
    float side = 6.2831853 * float(gl_InstanceID) / OutlineSides;
    vec4 nearer = viewProjection * vec4(worldPosition + normalize(eye.xyz - worldPosition) * OutlineAhead, 1.0);
    gl_Position.z = nearer.z / nearer.w * gl_Position.w;
    gl_Position.xy += vec2(cos(side) * screen.y / screen.x, sin(side)) * OutlineWidth * flash.a * gl_Position.w; // as wide in every distance
#elif defined(UNLIT)
    if (flash.a > 0.0) gl_Position = vec4(0.0, 0.0, 2.0, 1.0); // out of sight: what lights up comes when everything else is lit
#endif
}
#endif

#ifdef FRAGMENT
in vec3 worldPosition;
in vec3 worldNormal;
in vec3 albedo;
in vec2 place;
in float lift;
in float free;
#ifdef WEATHERED
in float slumber;
#else
const float slumber = 0.0;
#endif
flat in int finish;
flat in vec4 flash;
flat in vec2 wears;
#ifdef FOOTED
in float over;
#endif
#ifndef UNLIT
out vec4 pixel;
#endif
#ifdef PLAIN
in vec4 left;
in vec4 faces;
#endif

#ifdef COATED
uniform sampler2DArray coats;
uniform sampler2D materials; // a line for each, as CoatSheet.cs writes it

vec4 value(int which) { return texelFetch(materials, ivec2(which, int(wears.y)), 0); }

vec3 coat(float layer, vec2 at, float level, float neutral) { return layer < 0.0 ? vec3(neutral) : textureLod(coats, vec3(at, layer), level).rgb; }

// A second picture may drift across the first.
vec3 effect(vec3 under, vec4 color, float layer, float second, vec4 drift, vec2 at, float level)
{
    float strength = coat(layer, at, level, 0.0).r;
    strength *= coat(second, fract(at * drift.xy + eye.w * drift.zw), level + log2(max(drift.x, drift.y)), 1.0).r;
    return mix(under, color.rgb, clamp(strength * color.a, 0.0, 1.0));
}
#endif

#ifdef WEATHERED
// How much white there is on water: threads of light where it lies, strands that run down where it falls.
float froth(vec3 at, vec3 normal)
{
    vec2 wide = at.zx * 0.493 + eye.w * 0.207, fine = at.xz * 0.907 - eye.w * 0.143;
    vec2 bent = at.xz * 0.637 + vec2(wave(wide.x), wave(wide.y)) * 0.143 + vec2(wave(fine.x), wave(fine.y)) * 0.064;
    float threads = 0.3 * smoothstep(0.3, 0.0, abs(wave(bent.x) + wave(bent.y)));
    float across = abs(normal.x) > abs(normal.z) ? at.z : at.x;
    float columns = wave(across * 2.3 + 0.3 * wave(across * 3.7)), drops = wave(at.y * 0.8 + eye.w * 1.3 + across * 7.3 + 0.5 * columns);
    float strands = max(0.34 + 0.12 * columns + 0.24 * drops + 0.2 * wave(across * 13.1 + 0.4 * columns + 0.2 * drops), 0.0);
    return mix(strands, threads, smoothstep(0.1, 0.98, normal.y));
}

// Moss creeps up from the ground and settles on whatever faces the sky, with a green stain around it.
vec3 mossy(vec3 color, vec3 normal)
{
    vec2 at = worldPosition.xz + worldPosition.y * vec2(0.4, 0.8);
    vec4 fine = textureLod(detail, at / 2.6, 1.0), wide = textureLod(detail, at / 7.0, 1.0);
    float growth = wide.b * 0.6 + fine.b * 0.3 + (fine.r - 0.5) * 0.35 + 0.1 * normal.y + 0.14 * smoothstep(0.6, 0.0, lift);
    color *= mix(vec3(1.0), vec3(0.74, 0.82, 0.62), slumber * smoothstep(0.45, 0.7, growth));
    return mix(color, vec3(0.2, 0.36, 0.13) * (0.7 + 0.7 * fine.r), 0.85 * slumber * smoothstep(0.65, 0.73, growth));
}
#endif

#ifdef VEIL
// Of what is nearer than he is, nothing is left around him and on the ways to what he is to see, nor right before the eye. Elsewhere a little shines
// through.
float veil()
{
    vec2 at = gl_FragCoord.xy - room.xy;
    float nearest = 1e9, seen = 0.0, away = 1.0 / gl_FragCoord.w;
    for (int i = 0; i < ways.length(); i++) // always all of them, which is quicker: one of no length ends with him
    {
        float along = clamp(dot(at, ways[i].xy) * ways[i].w, 0.0, 1.0);
        vec2 beside = at - ways[i].xy * along;
        beside.y = max(beside.y, -BELOW * beside.y);
        float apart = dot(beside, beside);
        seen = apart < nearest ? room.z + ways[i].z * along : seen;
        nearest = min(nearest, apart);
    }
    float left = mix(1.0, LEFT * smoothstep(0.45, 1.0, sqrt(nearest) * room.w), smoothstep(0.0, 0.8, seen - away));
    return mix(left * smoothstep(NEAR, NEAR + 3.0, away), 1.0, wears.x);
}
#endif

void main()
{
#ifdef VEIL
    float left = veil();
    if (left < 0.02) discard;
#endif
#if defined(FRONT) || defined(SHADOW) && !defined(FADING)
    // only its depth counts
#elif defined(SHADOW)
    ivec2 at = ivec2(gl_FragCoord.xy) & 1;
    bool isGap = wears.x * 4.0 < float((at.x ^ at.y) * 2 + at.y) + 0.5; // sunlight() sees them so evenly that the shadow only grows lighter
#ifdef FOOTED
    isGap = isGap && wears.y >= 0.0 && (wears.y == 0.0 || over > 0.0); // what stays has a whole one
#endif
    if (isGap) discard;
#else
#ifdef CUT
    if (wears.y > 0.0 && !gl_FrontFacing && worldNormal.y < -0.5 && over > -BASE) discard; // the underside of what lay on it
#endif
    float there = 1.0;
#ifdef VEIL
    there = left;
#elif defined(GLASS)
    there = wears.x;
#endif
#if defined(HEIGHTS)
    pixel = vec4(lift > 2.2 ? (wears.y != 0.0 ? ROOF : 0.8) : min(lift, TALL)); // what hangs high shades less
#elif defined(OUTLINE)
    pixel = vec4(flash.rgb, sign(flash.a)); // here the flash holds the colour of the line; without one the thing only leaves its mark
#elif defined(PLAIN)
    paint = left;
#ifdef SKINNED
    form = formOf(faces.xyz, SOMEBODY, 0.0, 0.0);
#else
    form = faces.w < 2.0 ? formOf(faces.xyz, THING, faces.w * 255.0, 63.0) : formOf(faces.xyz, LAMP, faces.w * 255.0 - 510.0, 63.0);
#endif
#else
    vec3 own = albedo;
#ifdef COATED
    vec4 laid = value(0), layers = value(1), others = value(2), gleam1 = value(3), gleam2 = value(4);
    vec2 at = laid == vec4(1.0, 1.0, 0.0, 0.0) ? place : fract(place * laid.xy + laid.zw);
    vec2 dx = dFdx(place) * laid.xy, dy = dFdy(place) * laid.xy;
    float level = 0.5 * log2(max(dot(dx, dx), dot(dy, dy))) + log2(float(textureSize(coats, 0).x));
#ifdef UNLIT
    level = floor(level + 0.2); // half as long where the processor draws
#endif
    float pattern = coat(layers.x, at, level, 0.0).r;
    vec3 under = mix(vec3(1.0), coat(layers.y, at, level, 1.0), gleam1.a);
    own = mix(under, mix(under, coat(layers.z, at, level, 1.0), gleam2.a), pattern);
    own = effect(own, value(5), layers.w, others.x, value(6), at, level);
    own = effect(own, value(7), others.y, others.z, value(8), at, level);
    own *= own;
    vec3 gleam = mix(gleam1.rgb, gleam2.rgb, pattern);
    bool isEye = place.x > 0.75 && place.y < 0.16;
#endif
    vec3 normal = normalize(worldNormal);
#ifdef FOOTED
    bool isInside = wears.y > 0.0 && !gl_FrontFacing; // what is cut off is not hollow: light falls on it where it ends
    float free = isInside ? 1.0 : free;
    vec3 worldPosition = isInside ? mix(eye.xyz, worldPosition, (eye.y - worldPosition.y + over) / (eye.y - worldPosition.y)) : worldPosition;
    if (isInside) normal = vec3(0.0, 1.0, 0.0);
#endif
#ifdef WEATHERED
    if (slumber > 0.0) own = mossy(own, normal);
    if (finish == FLOWING) own = mix(own, vec3(0.84, 0.96, 1.0), froth(worldPosition, normal));
#endif
#ifdef UNLIT
#ifdef COATED
    vec3 steps = floor(sqrt(clamp(gleam, 0.0, 1.0)) * vec3(15.0, 31.0, 15.0) + 0.5);
    leave(own, normal, free, HORSE, steps.r * 16.0 + steps.b, steps.g * 2.0 + (isEye ? 1.0 : 0.0));
#else
    leave(own, normal, free, finish == SHINING ? LAMP : THING, clamp(lift / TALL, 0.0, 1.0) * 255.0, (1.0 - slumber) * 63.0);
#endif
#else
#ifdef COATED
    Surface on = horse(own, normal, free, gleam, isEye);
#elif defined(SKINNED)
    Surface on = somebody(own, normal, free);
#else
    Surface on = thing(own, normal, free, lift, finish == SHINING ? 1.0 - slumber : 0.0);
#endif
    pixel = vec4(lit(on, worldPosition), there);
    vec3 light = pixel.rgb * (1.0 + flash.rgb * flash.a * 1.2) + flash.rgb * flash.a * 0.1;
    pixel.rgb = mix(light, flash.rgb, flash.a * flash.a * 0.7); // a weak one is like light, a strong one like paint
#endif
#endif
#endif
}
#endif
