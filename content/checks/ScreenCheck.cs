using Content.Plays;

namespace Content.Checks;

/// <summary>Opens and closes every screen that a scene has bound. What goes wrong in one of them is logged, and so is a fault.</summary>
internal static class ScreenCheck
{
    private const int Frames = 30;

    public static void Look(World world, string scene, Faults faults)
    {
        var level = world.Scenes.Current!.Container;
        level.GetAll<IUIRootElement>(); // one that is bound after the scene has begun is made by whoever asks for it, and then lies open over the game
        foreach (var screen in world.All<UIRootElementMono>())
        {
            if (screen.Object.FindAbove<UIRoot>() == null)
            {
                faults.Add(scene, $"the screen {screen.Object.Name} has no place in the root");
                continue;
            }
            if (screen.IsDisplaying || screen.LiveCycle == RootElementLifeCycleType.Permanent) continue;
            ScreenWords.Show(screen);
            world.StepFrames(Frames);
            if (!screen.IsDisplaying) faults.Add(scene, $"the screen {screen.Object.Name} does not open");
            else if (screen is not IAssistantSelectionUI || world.Find<AssistantFactory>() != null) // nobody is hired here
                KeysAlone.Look(world, scene, screen, faults);
            screen.Hide();
            world.StepFrames(Frames);
        }
    }
}
