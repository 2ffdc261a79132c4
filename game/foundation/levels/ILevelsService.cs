namespace Kestrum.Modules.Levels;

/// <summary>Decides which scene is played. Every change of scene goes through here.</summary>
public interface ILevelsService
{
    /// <summary>The scene chosen last, even while it is still loading.</summary>
    string CurrentScene { get; }

    /// <summary>The scene that is there right now.</summary>
    string ActiveScene { get; }

    /// <summary>The scene that was left for this one, also if the game was closed since. Nothing at the very beginning.</summary>
    string CameFrom => "";

    /// <summary>The opening comic is still to be shown, or is being read.</summary>
    bool IsOpening => false;

    /// <summary>Told the name of the next scene before it begins to load.</summary>
    event Action<string>? SceneChanged;

    void Initialize();

    /// <summary>Goes to the last checkpoint, or to where a new game begins.</summary>
    void LoadStartScene();

    void Restart();

    /// <summary>For a screen that says "won". The scenes of this game follow each other in no order, so nothing happens.</summary>
    void Next() { }

    /// <summary>No scene is ever built in plain sight: the loading screen comes whatever <paramref name="loadScreen"/> asks for.</summary>
    void LoadScene(string sceneName, string playerSpawnPoint = "Default", bool loadScreen = false);
}
