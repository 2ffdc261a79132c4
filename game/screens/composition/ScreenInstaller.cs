namespace GameCore.UI;

/// <summary>Binds a screen from a new copy of its template.</summary>
public sealed class ScreenInstaller<T>(Template screen, SceneObject under) : IInstaller where T : class
{
    public void Install(Container container) => container.BindCopy<T>(screen, under);
}
