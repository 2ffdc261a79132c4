// The meadow and what is worn into it. meadow() is also what the grass takes its colour from.
uniform sampler2D ground; // metres to earth, sand and water, and the meadow's tone
uniform sampler2D paving; // metres to cobbles, marble, bricks and mosaic
uniform sampler2D detail; // strokes, crumbs, drift

vec3 meadow(float tone, float worn, float sleep)
{
    vec3 grass = mix(vec3(0.17, 0.41, 0.14), vec3(0.33, 0.56, 0.17), tone);
    grass = mix(vec3(0.42, 0.56, 0.2), grass, smoothstep(0.0, 0.9, worn)); // paler toward the paths
    return mix(grass, mix(vec3(0.2, 0.34, 0.15), vec3(0.46, 0.49, 0.22), tone), 0.8 * sleep);
}

float least(vec4 metres) { return min(min(metres.x, metres.y), min(metres.z, metres.w)); }

#ifdef GRASS
#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec4 color;  // w: how much it takes on the meadow's colour
layout(location = 5) in vec4 tuft;   // where it stands, and a number from 0 to 1 that makes it differ from the others
out vec3 worldPosition;
out vec3 albedo;

void main()
{
    float floors = textureLod(heights, (tuft.xz - land.xy) * land.z, 0.0).r;
    float angle = tuft.w * 311.0, size = floors > 0.005 && floors < 0.7 ? 0.0 : 0.75 + 0.5 * fract(tuft.w * 57.0); // none grows through a floor
    vec4 map = texture(ground, (tuft.xz - land.xy) * land.z);
    float sleep = asleep(tuft.xz);
    if (min(map.x, map.y) < 0.0) size *= 0.8 * sleep; // weeds on a path
    else if (least(texture(paving, (tuft.xz - land.xy) * land.z)) < 0.0) size *= 0.8 * sleep;
    vec3 p = position * size * mix(vec3(1.0), vec3(1.35, 1.2 + 1.5 * fract(tuft.w * 13.0), 1.35), sleep);
    p.xz = mat2(cos(angle), sin(angle), -sin(angle), cos(angle)) * p.xz;
    worldPosition = tuft.xyz;
    vec3 petals = vec3[](vec3(0.95, 0.86, 0.66), vec3(0.93, 0.45, 0.42), vec3(0.96, 0.72, 0.2), vec3(0.5, 0.45, 0.8))[int(fract(tuft.w * 91.0) * 3.99)];
    vec3 own = mix(color.b > 0.9 ? petals : color.rgb * color.rgb, vec3(0.5, 0.46, 0.34), sleep); // gone to seed
    albedo = mix(own, meadow(map.a, min(map.x, map.y), sleep) * (0.72 + 0.85 * position.y / 0.3) * (0.9 + 0.2 * fract(tuft.w * 23.0)), color.a);
    gl_Position = viewProjection * vec4(tuft.xyz + p + wind(tuft.xyz) * position.y * 2.2, 1.0);
}
#else
in vec3 worldPosition;
in vec3 albedo;
out vec4 pixel;

void main()
{
    if (!(albedo.g > 0.0)) discard; // not a number, where a blade is seen from its very edge
    pixel = vec4(shade(albedo, worldPosition, vec3(0.0, 1.0, 0.0), open(worldPosition, 0.0), 0.0, vec3(0.0)), 1.0);
}
#endif
#else

#ifdef VERTEX
layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
out vec3 worldPosition;
out vec3 worldNormal;

void main()
{
    worldPosition = position;
    worldNormal = normal;
    gl_Position = viewProjection * vec4(position, 1.0);
}
#else
in vec3 worldPosition;
in vec3 worldNormal;
out vec4 pixel;

float chance(vec2 cell) { return fract(sin(dot(cell, vec2(12.9898, 78.233))) * 437.585); }

// Stones of a size in rows, every other one shifted. x: metres from the joint, y: a number that each stone has to itself.
vec2 laid(vec2 at, vec2 size, float shift, float round)
{
    at /= size;
    at.x += shift * floor(at.y);
    vec2 edge = (abs(fract(at) - 0.5) - 0.5) * size + round;
    return vec2(round - length(max(edge, 0.0)) - min(max(edge.x, edge.y), 0.0), chance(floor(at)));
}

// The colour of whichever paving is nearest; w is 1 on a stone and 0 in a joint.
vec4 paved(vec2 at, vec4 metres, float soft)
{
    float inside = -least(metres);
    vec2 slanted = vec2(at.x + at.y, at.x - at.y) * 0.7071, stone;
    vec3 color;
    if (metres.x == -inside)
    {
        stone = laid(at + 0.07 * sin(at.yx * 2.3) + 0.025 * sin(at.yx * 7.1), vec2(0.5, 0.4), 0.43, 0.15);
        color = mix(vec3(0.37, 0.38, 0.41), vec3(0.61, 0.52, 0.41), stone.y) * (0.85 + 1.6 * min(stone.x, 0.12));
    }
    else if (metres.y == -inside)
    {
        stone = laid(slanted, vec2(0.8), 0.0, 0.05);
        float chequer = mod(floor(slanted.x / 0.8) + floor(slanted.y / 0.8), 2.0);
        color = mix(vec3(0.70, 0.66, 0.62), vec3(0.56, 0.53, 0.58), chequer) * (0.93 + 0.12 * stone.y);
    }
    else if (metres.z == -inside)
    {
        bool across = mod(floor(slanted.x / 0.7) + floor(slanted.y / 0.7), 2.0) > 0.5; // laid in pairs, like a basket
        stone = laid(across ? slanted : slanted.yx, vec2(0.7, 0.35), 0.0, 0.05);
        color = mix(vec3(0.56, 0.33, 0.23), vec3(0.68, 0.54, 0.39), sqrt(stone.y));
        if (abs(inside - 2.0) < 0.25) color = vec3(0.74, 0.68, 0.58) * (0.94 + 0.1 * stone.y); // a pale band runs round a square
    }
    else
    {
        stone = laid(at, vec2(0.3), 0.0, 0.05);
        vec2 motif = abs(mod(floor(at / 0.3), 8.0) - 4.0);
        float ring = motif.x + motif.y;
        color = inside < 0.75 || ring == 1.0 ? vec3(0.24, 0.56, 0.58) : vec3(0.70, 0.68, 0.60);
        color = mix(color, vec3(0.54, 0.66, 0.62), ring == 4.0 && inside > 0.75 ? 1.0 : 0.0) * (0.95 + 0.08 * stone.y);
        stone.x += 0.008; // fine joints
    }
    float kerb = smoothstep(0.3 + soft, 0.3 - soft, inside), joint = mix(min(stone.x, inside - 0.3), min(inside, 0.3 - inside), kerb);
    color = mix(color, vec3(0.60, 0.55, 0.46) * (0.9 + 0.2 * chance(floor(slanted * 1.4))), kerb);
    return vec4(color, smoothstep(0.015 - soft, 0.015 + soft, joint));
}

void main()
{
    vec2 at = worldPosition.xz;
    vec4 map = texture(ground, (at - land.xy) * land.z);
    vec4 fine = texture(detail, at / 6.0), wide = texture(detail, at.yx / 19.0 + 0.3);
    float sleep = asleep(at);
    float drift = (wide.b - 0.5) * 1.1 + (fine.b - 0.5) * 0.5;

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

    vec4 metres = texture(paving, (at - land.xy) * land.z);
    float stones = least(metres), soft = fwidth(at.y) * 0.7 + 0.004;
    color *= 1.0 - 0.25 * smoothstep(0.25, 0.0, stones);
    if (stones < 0.0)
    {
        vec4 floor = paved(at, metres, soft);
        vec3 stone = mix(floor.rgb * 0.68, floor.rgb, floor.a) * (0.9 + 0.12 * fine.g + 0.08 * wide.b);
        float moss = fine.b * 0.5 + wide.b * 0.5 + (fine.r - 0.5) * 0.25 + 0.2 * (1.0 - floor.a) + 0.2 * smoothstep(-0.8, 0.0, stones);
        vec3 green = meadow(wide.b * 0.6, 1.0, 0.5) * (0.75 + 0.4 * fine.r);
        color = mix(faded(stone, sleep) * (1.0 - 0.25 * sleep), green, smoothstep(-0.04, 0.04, moss - mix(1.1, 0.53, sleep))); // it draws back as the land wakes
    }

    // The water lies a little lower than the meadow: a look along the view finds either the surface or the bank.
    float shore = map.z + drift * 0.15;
    vec3 view = normalize(worldPosition - eye.xyz);
    vec2 below = at + view.xz / -view.y * 0.35;
    float depth = texture(ground, (below - land.xy) * land.z).z + drift * 0.15;
    vec3 normal = normalize(worldNormal);
    if (shore < 0.0)
    {
        float ripple = texture(detail, below / 9.0 + eye.w * 0.012).b + texture(detail, below.yx / 7.0 - eye.w * 0.015).b - 1.0;
        vec3 water = mix(vec3(0.36, 0.66, 0.68), vec3(0.16, 0.46, 0.6), smoothstep(0.0, -2.4, depth + ripple * 0.5));
        water += smoothstep(0.16, 0.24, abs(ripple)) * 0.05 + smoothstep(-0.16, -0.1, depth + ripple * 0.12) * 0.35;
        float weed = fine.b * 0.4 + wide.b * 0.6 + (fine.g - 0.5) * 0.5 + 0.35 * smoothstep(-2.0, 0.0, depth);
        water = mix(water * (1.0 - 0.15 * sleep), vec3(0.3, 0.5, 0.2), smoothstep(-0.03, 0.03, weed - mix(1.5, 0.78, sleep))); // duckweed
        color = depth < 0.0 ? water : mix(vec3(0.42, 0.29, 0.17), vec3(0.55, 0.42, 0.24), fine.r);
    }
    else color = mix(color, vec3(0.44, 0.44, 0.26), 0.6 * smoothstep(0.5, 0.1, shore));
    pixel = vec4(shade(color, worldPosition, normal, open(worldPosition, 0.0), 0.0, vec3(0.0)), 1.0);
}
#endif
#endif
