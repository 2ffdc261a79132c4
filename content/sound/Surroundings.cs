/*
 * Adds to a scene's root one endless air, a stream for each stroke of water, and distant calls
 * picked by level.
 */
using Content.Scenes;
using GameCore.Gameplay.Audio;

namespace Content.Sounds;

/// <summary>What one hears of a place while nothing happens: its air, its water, and animals far away.</summary>
internal static class Surroundings
{
    public static void Build(SceneObject root, LevelEnum level, Scenery scenery, GameSounds sounds)
    {
        // Ranch and Garden have no case of their own and fall to the meadow, as would a new level.
        var (air, calls) = level switch
        {
            LevelEnum.Forest => ("forest", new[] { "woodpecker", "cuckoo", "bird-thrush", "owl" }),
            LevelEnum.Stables => ("wind", new[] { "snort", "chew", "bird-finch" }),
            _ => ("meadow", new[] { "bird-finch", "bird-tit", "bird-thrush", "cow-far", "sheep-far", "rooster-far", "cuckoo" }),
        };
        root.Add(new PlaySoundOnEnable { AudioData = sounds.Air(air) });
        foreach (var water in scenery.Strokes.Where(static stroke => stroke.Ground == "water"))
        {
            // The middle is a point of the stroke, not a measured half: of five points it is index
            // 2, of four also 2. A stroke without points would throw.
            var (spot, middle) = (root.AddChild("Water"), water.Points[water.Points.Length / 2]);
            // Strokes are flat, so their Y becomes Z and the height is 0.
            spot.LocalPosition = new(middle.X, 0, middle.Y);
            spot.Add(new PlaySoundOnEnable { AudioData = sounds.World("stream", 0.5f, loop: true) });
        }
        root.Add(new DistantCalls { Calls = new([.. calls.Select(call => sounds.World(call))]) });
    }
}
