/*
 * Holds the sample screen of the docs to its source and then runs it. The first csharp block of
 * docs/screens.md must stand word for word in FeedingScreen.cs; after that the screen is copied
 * into a stage, initialized, entered in the UI root, shown and searched for faults. Orders
 * supplies the ScreenOrder.Feeding that the sample names.
 */
using System.Runtime.CompilerServices;
using Content.Checks;
using Content.Interface;
using Content.Screens;

/// <summary>Whoever copies the screen of docs/screens.md has one that works.</summary>
public sealed class ExampleTests
{
    [Fact]
    public void The_screen_that_the_docs_show_is_this_one_and_hands_on_the_keys_get_everywhere_and_out_of_it()
    {
        var docs = File.ReadAllText(Beside("../../docs/screens.md"));
        Assert.Contains(docs.Split("```csharp\n")[1].Split("```")[0], File.ReadAllText(Beside("FeedingScreen.cs")));

        using var stage = new Stage();
        var screen = FeedingScreen.Template.Copy(stage.World.Container, stage.World.Lasting).Get<FeedingUI>();
        screen.Initialize();
        stage.Get<UIRoot>().TryAddRootElement(new(screen));
        screen.Show();
        stage.Run(1);
        Assert.True(screen.IsDisplaying);
        var faults = new Faults();
        KeysAlone.Look(stage.World, "docs", screen, faults);
        Assert.Equal([], faults.All);
    }

    /// <summary>
    /// The compiler fills here with the path of this source, so files are found from there and not
    /// from the working directory.
    /// </summary>
    private static string Beside(string file, [CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, file);
}

internal static class Orders
{
    extension(ScreenOrder)
    {
        public static RootElementSettings Feeding => ScreenOrder.Settings;
    }
}
