namespace GameModules.BreakableSystem;

/// <summary>What one object does when its site is cleaned up. Changes that are not named do not happen.</summary>
public sealed record CleanableObjectSettings(SceneObject Target)
{
    public CleanableObjectEnableSetting? EnableSetting { get; init; }
    public CleanableObjectScaleSetting? ScaleSetting { get; init; }
    public CleanableObjectRotationSetting? RotationSetting { get; init; }
}
