/// <summary>The loading screen that covers a change of scene.</summary>
public interface ISceneFader
{
    /// <summary>It covers everything.</summary>
    bool Shown { get; }

    void Initialize();

    /// <summary>The scene that is coming decides how it looks.</summary>
    void Show(string scene);

    /// <summary>Where there is nothing yet that it could fade over.</summary>
    void ShowImmediately(string scene);

    void Hide();

    /// <summary>From 0 to 1.</summary>
    void UpdateProgress(float progress);
}
