namespace Engine;

/// <summary>The land of a scene: its shape, what is painted on it, and the grass and flowers that grow there.</summary>
public sealed class GroundView(GroundPlan plan) : Component
{
    public GroundPlan Plan => plan;

    /// <summary>Without one the whole land is awake.</summary>
    public SleepMap? Sleep { get; init; }

    protected override void OnEnabled() => World.Views.Ground = this;

    protected override void OnDisabled()
    {
        if (World.Views.Ground == this) World.Views.Ground = null;
    }
}
