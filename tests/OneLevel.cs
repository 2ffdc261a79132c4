/// <summary>A game that is always on the ranch.</summary>
public sealed class OneLevel : ILevelsService
{
    public string CurrentScene => "Ranch";
    public string ActiveScene => "Ranch";
    /// <summary>
    /// Nothing is raised here, as the scene stays the same, so listeners need not be kept.
    /// </summary>
    public event Action<string>? SceneChanged { add { } remove { } }
    public void Initialize() { }
    public void LoadStartScene() { }
    public void Restart() { }
    /// <summary>
    /// Both names above stay Ranch whatever is asked for.
    /// </summary>
    public void LoadScene(string sceneName, string playerSpawnPoint = "Default", bool loadScreen = false) { }
}
