/// <summary>No loading screen: scenes change in plain sight.</summary>
internal sealed class OpenFader : ISceneFader
{
    public bool Shown => true;

    public void Initialize() { }

    public void Show(string scene) { }

    public void ShowImmediately(string scene) { }

    public void Hide() { }

    public void UpdateProgress(float progress) { }
}
