using Content.Scenes;
using Content.Sounds;

namespace Content.Levels;

/// <summary>
/// What one hears of a place while nothing happens: its air, its water, and animals far away, of which those that are named more often
/// are heard more often. It may have its own light.
/// </summary>
internal sealed class Surroundings(string air, params string[] calls) : IScenePart
{
    public static readonly Surroundings Meadow = new(
        "meadow",
        "bird-finch", "bird-finch", "bird-finch", "bird-thrush", "bird-thrush", "bird-thrush", "bird-tit", "bird-tit",
        "cow-far", "sheep-far", "rooster-far", "cuckoo");

    public static readonly Surroundings Forest = new("forest", "bird-thrush", "bird-thrush", "bird-thrush", "bird-tit", "woodpecker", "cuckoo", "owl")
    {
        Light = new() // warm where the sun comes through, cool and misty under the trees
        {
            SunColor = new(0.96f, 0.80f, 0.50f),
            SkyColor = new(0.33f, 0.42f, 0.54f),
            HazeColor = new(0.66f, 0.80f, 0.76f),
            Haze = 0.32f,
        },
    };

    public static readonly Surroundings Stables = new("wind", "snort", "chew", "bird-finch") { Pause = new(8, 25) };
    public static readonly Surroundings Garden = new("meadow", "bird-thrush", "bird-thrush", "bird-finch", "bird-finch", "bird-tit", "dove", "frog")
    {
        Light = new() // late in the afternoon: a low, golden sun, and lilac in the shade
        {
            Sun = Vector3.Normalize(new(-0.75f, 0.8f, -0.5f)),
            SunColor = new(1.0f, 0.8f, 0.52f),
            SkyColor = new(0.38f, 0.41f, 0.56f),
            GroundColor = new(0.34f, 0.29f, 0.26f),
            HazeColor = new(0.90f, 0.82f, 0.72f),
            Haze = 0.12f,
        },
    };

    public Light? Light { get; private init; }

    /// <summary>The shortest and the longest silence between two calls, in seconds.</summary>
    private Vector2 Pause { get; init; } = new(2, 9);

    public void Build(SceneInMaking scene)
    {
        var root = scene.Root;
        var sounds = scene.Sounds;
        root.Add(new PlaySoundOnEnable { AudioData = sounds.Air(air) });
        if (Light != null) root.Add(new Daylight(Light));
        foreach (var water in scene.Scenery.Strokes.Where(static stroke => stroke.Ground == "water"))
        {
            var spot = root.AddChild("Water");
            var middle = water.Points[water.Points.Length / 2];
            spot.LocalPosition = new(middle.X, 0, middle.Y);
            spot.Add(sounds.Murmur("stream", 0.75f));
        }
        root.Add(new DistantCalls { Calls = new([.. calls.Select(sounds.Carrying)]), Pause = Pause });
    }
}
