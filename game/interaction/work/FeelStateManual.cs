/*
 * Turns calls for the start and end of work into state switches.
 */
namespace GameModules.InteractableSystem;

/// <summary>Is told when work begins and ends.</summary>
public abstract class FeelStateManual : FeelStateCore
{
    public void StartWork()
    {
        SwitchToWork(resetTransform: false);
        // Comes after the switch, which stops the effects and would otherwise end them at once.
        PlayVfx();
    }

    public void StopWork() => SwitchToIdle(resetTransform: false);

    protected override void OnEnabled() => SwitchToIdle(resetTransform: true);

    protected override void OnDisabled() => StopAllFeel(reset: true);
}
