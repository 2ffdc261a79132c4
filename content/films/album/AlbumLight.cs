namespace Content.Films;

/// <summary>The hours at which Rose took her camera along. The party begins at dusk, too.</summary>
internal static class AlbumLight
{
    public static readonly Light
        Noon = new(),
        Morning = new()
        {
            Sun = Vector3.Normalize(new(0.75f, 0.5f, -0.55f)),
            SunColor = new(1.08f, 0.84f, 0.56f),
            SkyColor = new(0.42f, 0.45f, 0.54f),
            HazeColor = new(0.98f, 0.88f, 0.72f),
            Haze = 0.3f,
        },
        Golden = new()
        {
            Sun = Vector3.Normalize(new(-0.75f, 0.45f, -0.5f)),
            SunColor = new(1.12f, 0.76f, 0.42f),
            SkyColor = new(0.40f, 0.40f, 0.47f),
            HazeColor = new(0.98f, 0.80f, 0.56f),
            Haze = 0.4f,
        },
        Dusk = new()
        {
            Sun = Vector3.Normalize(new(-0.7f, 0.3f, -0.65f)),
            SunColor = new(0.38f, 0.23f, 0.19f),
            SkyColor = new(0.18f, 0.2f, 0.4f),
            HazeColor = new(0.3f, 0.2f, 0.4f),
            Haze = 0.35f,
            Lamps = new(0.66f, 0.4f, 0.09f),
        },
        Night = new()
        {
            Sun = Vector3.Normalize(new(0.5f, 0.6f, -0.6f)),
            SunColor = new(0.30f, 0.38f, 0.60f),
            SkyColor = new(0.15f, 0.18f, 0.36f),
            HazeColor = new(0.13f, 0.15f, 0.34f),
            Haze = 0.3f,
            Lamps = new(0.5f, 0.32f, 0.08f),
        };
}
