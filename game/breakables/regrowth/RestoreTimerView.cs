namespace GameModules.BreakableSystem;

/// <summary>The time until the scene's zone has grown back. It is the zone's own timer.</summary>
public sealed class RestoreTimerView : TimerViewBaseUI
{
    public BreakableGroupInitializerData Data { get; private set; } = null!;

    [Inject]
    private void Construct(BreakableGroupInitializerData data)
    {
        Data = data;
        TimerKey = data.TimerKey;
    }
}
