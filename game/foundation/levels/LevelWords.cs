using System.Collections;

namespace Kestrum.Modules.Levels;

/// <summary>What plays may ask of the scenes.</summary>
public static class LevelWords
{
    public static void Teach(PlayWords words) => words.Line("open", line =>
    {
        var scene = line.Word(0, "the name of a scene");
        line.EndsAfter(1);
        return stage => Open(stage.World, scene);
    });

    /// <summary>Goes to a scene and waits until it can be seen.</summary>
    private static IEnumerable Open(World world, string scene)
    {
        var levels = world.Container.Get<ILevelsService>();
        var loader = world.Container.Get<SceneLoader>();
        levels.LoadScene(scene);
        do yield return null;
        while (levels.ActiveScene != scene || loader.LoadingState != LoadingState.FullLoaded);
    }
}
