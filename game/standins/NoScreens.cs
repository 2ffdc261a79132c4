/// <summary>A scene without screens.</summary>
public sealed class NoScreens : ILevelUIInitializer
{
    public void Initialize() { }
}
