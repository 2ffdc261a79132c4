using Content.Plays;

namespace Content.Checks;

/// <summary>Whether hands that stay on the keys get everywhere on an open screen, and out of it.</summary>
internal static class KeysAlone
{
    private const int Patience = 60, Closing = 2, Tries = 4; // frames, since some say goodbye first

    public static void Look(World world, string scene, UIRootElementMono screen, Faults faults)
    {
        foreach (var fault in KeyWays.FindFaults(world)) faults.Add(scene, fault);
        for (var turn = 0; turn < Tries && screen.IsDisplaying; turn++)
        {
            Press(world, turn < Closing ? Key.Escape : Key.Enter); // where nothing can be closed one has to choose
            for (var frame = 0; frame < Patience && screen.IsDisplaying; frame++) world.StepFrames(1);
        }
        if (screen.IsDisplaying) faults.Add(scene, $"keys do not lead out of {screen.Object.Name}");
    }

    private static void Press(World world, Key key)
    {
        world.Input.Feed(new(InputKind.KeyDown, Key: key));
        world.Input.Feed(new(InputKind.KeyUp, Key: key));
        world.StepFrames(1);
    }
}
