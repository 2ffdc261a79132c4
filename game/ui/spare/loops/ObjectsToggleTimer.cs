/*
 * Sets a list of objects active or inactive after a delay in real time. The countdown begins with
 * StartTimer, or on enabling if PlayOnEnable is set, and disabling calls it off. Apply can also be
 * called directly, without the wait.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Switches objects on or off after a while.</summary>
internal sealed class ObjectsToggleTimer : Component
{
    private Tween _delayTween;

    public SceneObject[] Objects { get; init; } = [];
    public float Delay { get; init; }
    public bool SetActive { get; init; } = true;
    public bool PlayOnEnable { get; init; }

    public void StartTimer()
    {
        // A second start replaces the first, so the delay counts from the latest call.
        _delayTween.Stop();
        _delayTween = World.Tweens.Call(Delay, Apply).InRealTime().TiedTo(Object);
    }

    public void Apply()
    {
        // Objects that are gone by the time the delay ends are passed over.
        foreach (var one in Objects)
            if (one.IsAlive()) one.Active = SetActive;
    }

    protected override void OnEnabled()
    {
        if (PlayOnEnable) StartTimer();
    }

    protected override void OnDisabled() => _delayTween.Stop();
}
