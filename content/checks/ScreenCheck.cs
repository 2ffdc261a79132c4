using Content.Plays;

namespace Content.Checks;

/// <summary>Opens and closes every screen that a scene has bound. What goes wrong in one of them is logged, and so is a fault.</summary>
internal static class ScreenCheck
{
    private const int Frames = 30;

    public static void Look(World world, string scene, Faults faults)
    {
        var list = world.Scenes.Current!.Container.Get<ILevelUIInitializer>().GetType().Name;
        foreach (var screen in world.All<UIRootElementMono>())
        {
            if (screen.Object.FindAbove<UIRoot>() == null)
            {
                faults.Add(scene, $"the screen {screen.Object.Name} lies open over the game, since {list} does not list it");
                continue;
            }
            if (screen.IsDisplaying || screen.LiveCycle == RootElementLifeCycleType.Permanent) continue;
            ScreenWords.Show(screen);
            world.StepFrames(Frames);
            if (!screen.IsDisplaying) faults.Add(scene, $"the screen {screen.Object.Name} does not open");
            screen.Hide();
            world.StepFrames(Frames);
        }
    }
}
