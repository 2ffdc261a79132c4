namespace GameCore.UISystem;

public enum RootElementLifeCycleType
{
    /// <summary>Closed before every change of scene.</summary>
    Temporary,
    Permanent,
}
