/*
 * Adds sounds to a scene's root as it is built: a constant air, a looping stream for each stroke
 * of water, and a set of distant calls. The ready-made instances hold just names, which Build
 * looks up in the sounds of the scene it is given.
 */
using GameCore.Gameplay.Audio;

namespace Content.Scenes;

/// <summary>What one hears of a place while nothing happens: its air, its water, and animals far away.</summary>
internal sealed class Surroundings(string air, params string[] calls) : IScenePart
{
    public static readonly Surroundings Meadow = new("meadow", "bird-finch", "bird-tit", "bird-thrush", "cow-far", "sheep-far", "rooster-far", "cuckoo");
    public static readonly Surroundings Forest = new("forest", "woodpecker", "cuckoo", "bird-thrush", "owl");
    public static readonly Surroundings Stables = new("wind", "snort", "chew", "bird-finch");

    public void Build(SceneInMaking scene)
    {
        var (root, sounds) = (scene.Root, scene.Sounds);
        root.Add(new PlaySoundOnEnable { AudioData = sounds.Air(air) });
        foreach (var water in scene.Scenery.Strokes.Where(static stroke => stroke.Ground == "water"))
        {
            // One source per stroke, at the middle one of its points rather than halfway along its
            // length: of five points, the third.
            var (spot, middle) = (root.AddChild("Water"), water.Points[water.Points.Length / 2]);
            spot.LocalPosition = new(middle.X, 0, middle.Y);
            spot.Add(new PlaySoundOnEnable { AudioData = sounds.World("stream", 0.5f, loop: true) });
        }
        root.Add(new DistantCalls { Calls = new([.. calls.Select(call => sounds.World(call))]) });
    }
}
