namespace Content.Garden;

/// <summary>
/// Lets the sun set over the whole garden. Near its object it sinks lower, and once the feast has begun night falls there. Whoever is there sees that and
/// the first dance before anything else comes.
/// </summary>
internal sealed class Dusk(Light day, SceneObject feast) : Component, IFrameStep, IAwakening
{
    /// <summary>Metres around the feast in which it is night.</summary>
    public const float Near = 8;

    /// <summary>Seconds in which night falls over the feast.</summary>
    public const float Nightfall = (1 - Waiting) * Seconds;

    private const int Shades = 200;
    private const float Elsewhere = 0.4f, Waiting = 0.6f, Seconds = 15; // shares of the way from day to night, and how long all of it takes
    private const float Far = 17;

    private static readonly Light Sunset = new()
    {
        Sun = Vector3.Normalize(new(-0.8f, 0.6f, -0.5f)),
        SunColor = new(1.04f, 0.66f, 0.32f),
        SkyColor = new(0.32f, 0.33f, 0.5f),
        GroundColor = new(0.32f, 0.23f, 0.24f),
        HazeColor = new(0.95f, 0.62f, 0.52f),
        Haze = 0.2f,
        Lamps = new(0.22f, 0.13f, 0.03f),
    };

    private static readonly Light Night = Sunset with
    {
        SunColor = new(0.15f, 0.12f, 0.18f),
        SkyColor = new(0.11f, 0.15f, 0.32f),
        GroundColor = new(0.14f, 0.1f, 0.15f),
        HazeColor = new(0.2f, 0.16f, 0.36f),
        Lamps = new(0.68f, 0.4f, 0.09f),
    };

    private readonly Light[] _lights = [.. Enumerable.Range(0, Shades + 1).Select(shade => At(day, (float)shade / Shades))];
    private IPlayer _player = null!;
    private float _lateness;

    public bool IsInSight { get; private set; }

    void IFrameStep.FrameStep(float seconds)
    {
        var nearness = 1 - Math.Clamp((Vector3.Distance(_player.CameraTarget.Position, Object.Position) - Near) / (Far - Near), 0, 1);
        var wanted = float.Lerp(Elsewhere, feast.Active ? 1 : Waiting, nearness);
        _lateness = _lateness.Toward(wanted, seconds / Seconds);
        IsInSight = feast.Active && _lateness < wanted;
        World.Views.Light = _lights[(int)(_lateness * Shades)];
    }

    private static Light At(Light day, float lateness) =>
        lateness < 0.5f ? Light.Mix(day, Sunset, 2 * lateness) : Light.Mix(Sunset, Night, 2 * lateness - 1);

    [Inject]
    private void Construct(IPlayer player) => _player = player;
}
