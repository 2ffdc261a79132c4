using Content.Interface;

namespace Content.Checks;

/// <summary>Whether hands that stay on the keys get everywhere on an open screen, and out of it.</summary>
internal static class KeysAlone
{
    private const int MostFrames = 180; // some say goodbye first

    private static readonly Vector2[] Ways = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];

    public static void Look(World world, string scene, UIRootElementMono screen, Faults faults)
    {
        var pointer = world.Interface.Pointer;
        Rectangle[] controls = [.. pointer.Frame.FindControls()];
        var reached = Walk(pointer.Frame, controls);
        foreach (var control in controls.Except(reached)) faults.Add(scene, $"no arrow key leads to {control.Object.Path}");
        foreach (var target in world.All<IClick>())
            if (target is Component { IsWorking: true } and not CornerClicks and var one && IsMissed(one.Object))
                faults.Add(scene, $"{one.Object.Path} can be clicked, but keys do not come to it");
        foreach (var face in world.All<Face>())
            if (face.IsWorking && face.Object.Find<BaseButtonUI>() == null) faults.Add(scene, $"{face.Object.Path} looks like a button, and is none");
        Press(world, Key.Tab);
        for (var frame = 0; frame < MostFrames && screen.IsDisplaying; frame++)
        {
            if (frame % 60 == 0) Press(world, Key.Escape);
            world.StepFrames(1);
        }
        if (screen.IsDisplaying) faults.Add(scene, $"Escape does not lead out of {screen.Object.Name}");

        bool IsMissed(SceneObject one) => pointer.IsReachable(one.Rectangle) && !Array.Exists(controls, control => IsOn(control.Object, one));
    }

    private static HashSet<Rectangle> Walk(KeyFrame frame, Rectangle[] controls)
    {
        HashSet<Rectangle> reached = [.. controls.Take(1)];
        Queue<Rectangle> ahead = new(reached);
        while (ahead.TryDequeue(out var one))
            foreach (var way in Ways)
                if (frame.FindBeside(one, way) is { } next && reached.Add(next)) ahead.Enqueue(next);
        return reached;
    }

    private static void Press(World world, Key key)
    {
        world.Input.Feed(new(InputKind.KeyDown, Key: key));
        world.Input.Feed(new(InputKind.KeyUp, Key: key));
        world.StepFrames(1);
    }

    private static bool IsOn(SceneObject one, SceneObject other)
    {
        for (var above = one; above != null; above = above.Parent)
            if (above == other) return true;
        return false;
    }
}
