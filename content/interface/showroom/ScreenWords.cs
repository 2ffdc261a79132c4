using System.Collections;

namespace Content.Screens;

/// <summary>The line "open-screen NAME" shows any screen of the scene, wherever the story stands.</summary>
internal static class ScreenWords
{
    public static void Teach(PlayWords words) => words.Line("open-screen", line =>
    {
        var name = line.Word(0, "the name of a screen");
        line.EndsAfter(1);
        return stage => Open(stage.World, line, name);
    });

    private static IEnumerable Open(World world, PlayLine line, string name)
    {
        var screen = world.All<UIRootElementMono>().Find(one => one.Object.Name == name) ?? throw line.Wrong("a screen of this scene", name);
        if (screen is ILevelUpUI levelUp) levelUp.Setup(2, Axes.Of(1));
        screen.Show();
        yield return null;
    }
}
