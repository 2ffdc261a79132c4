// The meadow and what is worn into it. meadow() is also what the grass takes its colour from.
// What lies on it is PAVED in some lands only, and takes longer than all the rest.
// As SHEET its paint is worked out for the land near the camera and kept (GroundSheet.cs), KEPT shows that. Neither knows water, which SHORE adds.
// FAR is the second sheet, for what lies beyond the first.
uniform sampler2D ground; // metres to earth, sand and water, and the meadow's tone
uniform sampler2D paving; // metres to the nearest, metres to the rim of the one on top, its kind

vec3 meadow(float tone, float worn, float sleep)
{
    vec3 grass = mix(vec3(0.17, 0.41, 0.14), vec3(0.33, 0.56, 0.17), tone);
    grass = mix(vec3(0.42, 0.56, 0.2), grass, smoothstep(0.0, 0.9, worn)); // paler toward the paths
    return mix(grass, mix(vec3(0.2, 0.34, 0.15), vec3(0.46, 0.49, 0.22), tone), 0.8 * sleep);
}

#if defined(FRAGMENT) && !defined(SHEET)
in vec3 worldPosition;
#ifndef UNLIT
out vec4 pixel;
#endif

void show(vec3 own, vec3 normal)
{
#ifdef UNLIT
    leave(own, normal, 1.0, THING, 0.0, 0.0);
#else
    pixel = vec4(lit(thing(own, normal, 1.0, 0.0, 0.0), worldPosition), 1.0);
#endif
}
#endif

#ifdef GRASS
#ifdef SOWING // works out once for each plant what all of its corners ask for, and draws nothing
#ifdef VERTEX
layout(location = 1) in vec4 tuft; // where it stands, and a number from 0 to 1 that makes it differ from the others
out vec4 stands;                   // where; w: how tall it is
out vec4 turns;                    // how its x and z turn and widen; and how far the wind bends it
out vec4 leaves;                   // their colour where they take on the meadow's; w: how deeply the land sleeps
out vec4 petals;

void main()
{
    float floors = textureLod(heights, (tuft.xz - land.xy) * land.z, 0.0).r;
    float angle = tuft.w * 311.0, size = floors > 0.005 && floors < 0.7 ? 0.0 : 0.75 + 0.5 * fract(tuft.w * 57.0); // none grows through a floor
    vec4 map = texture(ground, (tuft.xz - land.xy) * land.z);
    float sleep = asleep(tuft.xz);
    if (min(map.x, map.y) < 0.0) size *= 0.8 * sleep; // weeds on a path
    else if (texture(paving, (tuft.xz - land.xy) * land.z).x < 0.0) size *= 0.8 * sleep;
    stands = vec4(tuft.xyz, size * mix(1.0, 1.2 + 1.5 * fract(tuft.w * 13.0), sleep));
    turns = vec4(vec2(cos(angle), sin(angle)) * size * mix(1.0, 1.35, sleep), wind(tuft.xyz).xz * 2.2);
    leaves = vec4(meadow(map.a, min(map.x, map.y), sleep) * (0.9 + 0.2 * fract(tuft.w * 23.0)), sleep);
    petals = vec4(vec3[](vec3(0.95, 0.86, 0.66), vec3(0.93, 0.45, 0.42), vec3(0.96, 0.72, 0.2), vec3(0.5, 0.45, 0.8))[int(fract(tuft.w * 91.0) * 3.99)], 1.0);
}
#else
void main() {}
#endif
#elif defined(VERTEX)
layout(location = 0) in vec3 position;
layout(location = 2) in vec4 color;  // w: how much it takes on the meadow's colour
layout(location = 3) in vec4 stands; // as it was sown
layout(location = 4) in vec4 turns;
layout(location = 5) in vec4 leaves;
layout(location = 6) in vec4 petals;
out vec3 worldPosition;
out vec3 albedo;

void main()
{
    vec3 p = vec3(turns.x * position.x - turns.y * position.z, stands.w * position.y, turns.y * position.x + turns.x * position.z);
    p.xz += turns.zw * position.y;
    worldPosition = stands.xyz;
    vec3 own = mix(color.b > 0.9 ? petals.rgb : color.rgb * color.rgb, vec3(0.5, 0.46, 0.34), leaves.w); // gone to seed
    albedo = mix(own, leaves.rgb * (0.72 + 0.85 * position.y / 0.3), color.a);
#ifdef UNLIT
    albedo = sqrt(albedo); // as it is left
#endif
    gl_Position = viewProjection * vec4(stands.xyz + p, 1.0);
}
#else
in vec3 albedo;

void main()
{
    if (!(albedo.g > 0.0)) discard; // not a number, where a blade is seen from its very edge
#ifdef UNLIT
    paint = vec4(albedo, 1.0);
    form = formOf(vec3(0.0, 1.0, 0.0), THING, 0.0, 0.0);
#else
    show(albedo, vec3(0.0, 1.0, 0.0));
#endif
}
#endif
#else

// The sheet repeats over the land, and each of its cells holds the one that was last near the camera. As in GroundSheet.cs.
#ifdef FAR
#define sheet farSheet
const vec2 FINENESS = vec2(48.0, 32.0); // texels in a metre
#else
const vec2 FINENESS = vec2(96.0, 64.0);
#endif
const vec2 CELLS = vec2(32.0, 16.0);
const float CELL = 128.0; // texels

#ifdef SHEET
#ifdef VERTEX
uniform vec2 cells[8]; // of the land: how many lie before each, in x and z
out vec2 at;

void main()
{
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1);
    at = (cells[gl_InstanceID] + corner) * CELL / FINENESS;
    gl_Position = vec4((mod(cells[gl_InstanceID], CELLS) + corner) / CELLS * 2.0 - 1.0, 0.0, 1.0);
}
#else
in vec2 at;
out vec4 pixel;
#endif

#elif defined(VERTEX)
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
out vec3 worldPosition;
out vec3 worldNormal;
out vec2 place;   // where its paint is from: down a bank that of the ground goes on, or it would be stretched
#if defined(KEPT) && defined(UNLIT)
out vec4 spot;    // in the sheet; then its normal, laid flat
out float texels; // of the sheet for each pixel, across or in depth
#endif

void main()
{
    worldPosition = position;
    worldNormal = normal;
    place = position.xz - normal.xz * (normal.y < 0.1 ? position.y : 0.0);
    gl_Position = viewProjection * vec4(position, 1.0);
#if defined(KEPT) && defined(UNLIT)
    spot = vec4(place * FINENESS / (CELLS * CELL), flattened(normal));
    vec3 toEye = eye.xyz - position;
    float across = length(vec3(viewProjection[0].x, viewProjection[1].x, viewProjection[2].x)) * screen.x / 2.0; // pixels of a metre, one metre away
    texels = max(FINENESS.x, FINENESS.y * length(toEye) / max(toEye.y, 0.1)) * gl_Position.w / across;
#endif
}
#else
in vec3 worldNormal;
in vec2 place;
#endif

#if defined(KEPT) && defined(FRAGMENT)
uniform sampler2D sheet;

#ifdef UNLIT
in vec4 spot;
in float texels;

vec3 kept()
{
    float level = dot(step(vec3(2.0, 4.0, 8.0), vec3(texels)), vec3(1.0)); // a single one: two of them, and the way to find them, take twice as long
    return textureLod(sheet, spot.xy, level).rgb;
}
#else
vec3 kept() { return texture(sheet, place * FINENESS / (CELLS * CELL), -0.5).rgb; } // a little crisper, since it is smoothed twice
#endif
#endif

#if defined(KEPT) && defined(FRAGMENT) && !defined(SHORE)
void main()
{
#ifdef UNLIT
    paint = vec4(kept(), 1.0);
    form = vec4(spot.zw, 0.0, 0.0);
#else
    vec3 color = kept();
    show(color * color, normalize(worldNormal));
#endif
}
#elif defined(FRAGMENT)

float chance(vec2 cell) { return fract(sin(dot(cell, vec2(12.9898, 78.233))) * 437.585); }

// Stones of a size in rows, every other one shifted. x: metres from the joint, y: a number that each stone has to itself.
vec2 laid(vec2 at, vec2 size, float shift, float round)
{
    at /= size;
    at.x += shift * floor(at.y);
    vec2 edge = (abs(fract(at) - 0.5) - 0.5) * size + round;
    return vec2(round - length(max(edge, 0.0)) - min(max(edge.x, edge.y), 0.0), chance(floor(at)));
}

// The same for broken stones, of which no two are alike. They are laid whole: one whose middle is not paved is all joint.
vec2 crazed(vec2 at, float size)
{
    vec2 cell = floor(at / size), within = fract(at / size);
    float nearest = 9.0, second = 9.0, own = 0.0;
    vec2 middle = at;
    for (int y = -1; y <= 1; y++)
        for (int x = -1; x <= 1; x++)
        {
            float number = chance(cell + vec2(x, y));
            vec2 way = vec2(x, y) + 0.12 + 0.76 * fract(number * vec2(7.0, 31.0)) - within;
            float away = length(way);
            second = min(second, max(nearest, away));
            if (away > nearest) continue;
            nearest = away;
            own = number;
            middle = at + way * size;
        }
    bool isLaid = textureLod(paving, (middle - land.xy) * land.z, 0.0).x < -0.28;
    return vec2(isLaid ? (second - nearest) * 0.5 * size : -1.0, own);
}

const int FLAGSTONES = 0, COBBLES = 1, BRICKS = 2, SANDSTONE = 3, MARBLE = 4; // as in Paving.cs; the last is mosaic

// The colour of a paving so many metres from its rim; w: metres from the nearest joint.
vec4 stones(int kind, vec2 at, float inside)
{
    vec2 slanted = vec2(at.x + at.y, at.x - at.y) * 0.7071, stone;
    vec3 color;
    if (kind == FLAGSTONES)
    {
        stone = crazed(at, 0.6);
        stone.x = min(stone.x, inside);
        color = mix(vec3(0.60, 0.56, 0.50), vec3(0.76, 0.63, 0.45), stone.y) * (0.84 + 1.8 * clamp(stone.x, 0.0, 0.09));
    }
    else if (kind == COBBLES)
    {
        stone = laid(at + 0.07 * sin(at.yx * 2.3) + 0.025 * sin(at.yx * 7.1), vec2(0.5, 0.4), 0.43, 0.15);
        color = stone.y > 0.93 ? vec3(0.62, 0.42, 0.30) : mix(vec3(0.42, 0.42, 0.43), vec3(0.65, 0.56, 0.43), stone.y);
        color *= 0.85 + 1.6 * min(stone.x, 0.12);
    }
    else if (kind == BRICKS)
    {
        bool across = mod(floor(slanted.x / 0.7) + floor(slanted.y / 0.7), 2.0) > 0.5; // laid in pairs, like a basket
        stone = laid(across ? slanted : slanted.yx, vec2(0.7, 0.35), 0.0, 0.05);
        color = mix(vec3(0.56, 0.33, 0.23), vec3(0.68, 0.54, 0.39), sqrt(stone.y));
    }
    else if (kind == SANDSTONE)
    {
        stone = laid(at, vec2(0.9), 0.0, 0.02);
        vec2 corner = abs(fract(at / 0.9 + 0.5) - 0.5) * 0.9; // where four slabs meet lies a glazed tile
        float tile = (0.2 - corner.x - corner.y) * 0.7071;
        color = tile > 0.0 ? vec3(0.74, 0.40, 0.28) : mix(vec3(0.74, 0.62, 0.43), vec3(0.80, 0.72, 0.55), stone.y);
        stone.x = tile > 0.0 ? 1.0 : min(stone.x + 0.004, 0.01 - tile);
    }
    else if (kind == MARBLE)
    {
        stone = laid(slanted, vec2(0.8), 0.0, 0.05);
        float chequer = mod(floor(slanted.x / 0.8) + floor(slanted.y / 0.8), 2.0);
        float vein = smoothstep(0.035, 0.0, abs(textureLod(detail, at / 5.0 + stone.y * 7.0, 0.0).b - 0.5));
        color = mix(vec3(0.76, 0.73, 0.69), vec3(0.62, 0.58, 0.66), chequer) * (0.95 + 0.08 * stone.y - 0.05 * vein);
        stone.x += 0.005;
    }
    else
    {
        stone = laid(at, vec2(0.3), 0.0, 0.05);
        vec2 motif = abs(mod(floor(at / 0.3), 8.0) - 4.0);
        float ring = motif.x + motif.y;
        color = inside < 0.62 || ring == 1.0 ? vec3(0.24, 0.56, 0.58) : vec3(0.73, 0.73, 0.67);
        color = mix(color, vec3(0.54, 0.69, 0.67), ring == 4.0 && inside > 0.62 ? 1.0 : 0.0) * (0.95 + 0.08 * stone.y);
        stone.x += 0.008; // fine joints
    }
    return vec4(color, stone.x);
}

// A paving within its kerb, which also hides the seam between two kinds; w is 1 on a stone and 0 in a joint.
vec4 paved(int kind, vec2 at, vec2 metres, float soft)
{
    float inside = -metres.x, toKerb = kind == FLAGSTONES ? 9.0 : metres.y - 0.24;
    vec4 stone = stones(kind, at, kind == FLAGSTONES ? inside : metres.y);
    float kerb = smoothstep(soft, -soft, toKerb), joint = mix(min(stone.w, toKerb), min(inside, -toKerb), kerb);
    vec3 kerbstone = vec3(0.68, 0.63, 0.54) * (0.9 + 0.2 * chance(floor(at * 1.4)));
    return vec4(mix(stone.rgb, kerbstone, kerb), smoothstep(0.015 - soft, 0.015 + soft, joint));
}

#ifndef KEPT
// The colour of a spot without water.
vec3 dry(vec2 at, vec4 map, vec4 fine, vec4 wide, float drift, float sleep)
{
    vec3 color = meadow(map.a + (wide.b - 0.5) * 0.5, min(map.x, map.y) + drift, sleep) * (0.82 + 0.36 * fine.r) * (0.9 + 0.2 * wide.r);

    float path = map.x + drift * 0.7 + (fine.r - 0.5) * 0.35 + sleep * (0.04 + 0.6 * smoothstep(0.5, 0.8, fine.b)); // grass creeps in
    vec3 earth = mix(vec3(0.40, 0.27, 0.16), vec3(0.56, 0.40, 0.26), smoothstep(0.0, -0.55, path)) * (0.84 + 0.32 * fine.g) * (0.95 + 0.1 * wide.b);
    earth *= 1.0 - 0.13 * smoothstep(0.22, 0.05, abs(map.x + 0.8 + drift * 0.25)) * smoothstep(0.3, 0.6, wide.r + fine.b * 0.3); // where the wheels run
    color = mix(color, color * vec3(0.8, 0.76, 0.7), smoothstep(0.3, 0.0, path));
    color = mix(color, faded(earth, 0.6 * sleep), smoothstep(0.06, -0.06, path));

    float beach = map.y + drift * 0.3 + (fine.r - 0.5) * 0.12;
    vec3 sand = mix(vec3(0.68, 0.53, 0.36), vec3(0.80, 0.68, 0.51), smoothstep(0.0, -0.9, beach)) * (0.93 + 0.14 * fine.g);
    if (beach < 0.0)
    {
        float track = smoothstep(1.0, 0.3, abs(map.y + 1.9 + drift * 0.4)); // where hooves go round
        float prints = smoothstep(0.52, 0.7, texture(detail, at / 2.3).g);
        float rake = sin((map.y + drift * 0.12) * 17.0) * smoothstep(0.25, 0.6, wide.b) * (1.0 - track);
        sand *= (0.96 + 0.08 * wide.r + 0.028 * rake) * mix(vec3(1.0), vec3(0.88, 0.83, 0.77) - 0.12 * prints, track);
    }
    color = mix(color, faded(sand, 0.6 * sleep), smoothstep(0.05, -0.05, beach));

#ifdef PAVED
    vec2 spot = (at - land.xy) * land.z, metres = texture(paving, spot).xy;
    float soft = fwidth(at.y) * 0.7 + 0.004;
    int kind = metres.x > 0.25 ? FLAGSTONES : int(texelFetch(paving, ivec2(spot * vec2(textureSize(paving, 0))), 0).z);
    if (kind != FLAGSTONES) color *= 1.0 - 0.25 * smoothstep(0.25, 0.0, metres.x) * (1.0 - sleep); // beside a kerb
    if (metres.x < 0.0)
    {
        vec4 floor = paved(kind, at, metres, soft);
        vec3 green = meadow(wide.b * 0.6, 1.0, 0.5) * (0.75 + 0.4 * fine.r);
        green = mix(color, green, kind == FLAGSTONES ? 0.0 : smoothstep(0.1, 1.6, -metres.x)); // what creeps in is the meadow's own
        float grassy = kind == FLAGSTONES ? smoothstep(-1.1, -0.4, metres.x + (wide.b - 0.5) * 2.0 * smoothstep(-0.5, -1.0, metres.x))
            : kind == COBBLES ? smoothstep(0.5, 0.7, wide.b + 0.25 * smoothstep(-1.5, 0.0, metres.x)) : 0.0;
        vec3 stone = mix(mix(floor.rgb * 0.68, green, grassy), floor.rgb, floor.a) * (0.9 + 0.12 * fine.g + 0.08 * wide.b);
        float moss = fine.b * 0.5 + wide.b * 0.5 + (fine.r - 0.5) * 0.25 + 0.2 * (1.0 - floor.a) + 0.2 * smoothstep(-0.8, 0.0, metres.x);
        color = mix(faded(stone, sleep) * (1.0 - 0.25 * sleep), green, smoothstep(-0.04, 0.04, moss - mix(1.1, 0.56, sleep))); // it draws back as the land wakes
    }
#endif
    return mix(color, vec3(0.44, 0.44, 0.26), 0.6 * smoothstep(0.5, 0.1, map.z + drift * 0.15)); // beside water
}
#endif

void main()
{
#ifndef SHEET
    vec2 at = place;
#endif
    vec4 map = texture(ground, (at - land.xy) * land.z);
    vec4 fine = texture(detail, at / 6.0), wide = texture(detail, at.yx / 19.0 + 0.3);
    float sleep = asleep(at);
    float drift = (wide.b - 0.5) * 1.1 + (fine.b - 0.5) * 0.5;
#ifdef KEPT
    vec3 color = kept();
    color *= color;
#else
    vec3 color = dry(at, map, fine, wide, drift, sleep);
#endif
#ifdef SHEET
    pixel = vec4(sqrt(color), 1.0);
#else

    // The water lies a little lower than the meadow: a look along the view finds either the surface or the bank.
    float shore = map.z + drift * 0.15;
    vec3 view = normalize(worldPosition - eye.xyz);
    vec2 below = at + view.xz / -view.y * 0.35;
    vec4 under = texture(ground, (below - land.xy) * land.z);
    float depth = under.z + drift * 0.15, ford = smoothstep(0.1, -0.7, under.y + drift * 0.6); // sand under water is shallow
    vec3 normal = normalize(worldNormal);
    if (shore < 0.0)
    {
        float ripple = texture(detail, below / 9.0 + eye.w * 0.012).b + texture(detail, below.yx / 7.0 - eye.w * 0.015).b - 1.0;
        vec3 water = mix(vec3(0.32, 0.66, 0.66), vec3(0.10, 0.39, 0.56), smoothstep(0.0, -2.6, depth + ripple * 0.5));
        vec2 pebble = laid(below + 0.12 * sin(below.yx * 2.3) + 0.05 * sin(below.yx * 7.1), vec2(0.56, 0.42), 0.43, 0.17);
        vec3 bed = mix(vec3(0.23, 0.42, 0.40), mix(vec3(0.50, 0.52, 0.42), vec3(0.74, 0.66, 0.48), pebble.y), smoothstep(0.0, 0.06, pebble.x));
        water = mix(water, bed + smoothstep(0.04, 0.0, abs(ripple)) * 0.1, 0.62 * ford);
        water += smoothstep(0.16, 0.24, abs(ripple)) * 0.05 + smoothstep(-0.16, -0.1, depth + ripple * 0.12) * 0.35;
        float glint = texture(detail, below / 3.1 + eye.w * 0.02).g * texture(detail, below.yx / 4.3 - eye.w * 0.017).g; // where two crumbs meet
        water += smoothstep(0.44, 0.56, glint) * 0.6 * (1.0 - sleep);
        float weed = fine.b * 0.4 + wide.b * 0.6 + (fine.g - 0.5) * 0.5 + 0.35 * smoothstep(-2.0, 0.0, depth);
        vec3 duckweed = mix(vec3(0.13, 0.31, 0.2), vec3(0.34, 0.52, 0.2), smoothstep(0.35, 0.65, texture(detail, below / 0.9).g)); // many small leaves
        water = mix(water * (1.0 - 0.15 * sleep), duckweed, smoothstep(-0.03, 0.03, weed - mix(1.5, 0.92, sleep)));
        color = depth < 0.0 ? water : mix(vec3(0.42, 0.29, 0.17), vec3(0.55, 0.42, 0.24), fine.r);
    }
    show(color, normal);
#endif
}
#endif
#endif
