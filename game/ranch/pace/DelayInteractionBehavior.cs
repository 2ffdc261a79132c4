/*
 * Holds a chain up for Delay seconds, in game time or real time, then completes.
 */
namespace GameCore.Gameplay.Interactable;

public sealed class DelayInteractionBehavior : InteractionBehaviorBase
{
    private Routine _delay;
    private IEnumerable<Wait>? _pass;

    /// <summary>Seconds.</summary>
    public float Delay { get; init; }

    /// <summary>Goes on while the game stands still.</summary>
    public bool IgnoreTimeScale { get; init; }

    /// <summary>
    /// A second start replaces the running wait and counts from zero; an interrupted one never
    /// reaches CompleteInteraction.
    /// </summary>
    public override void StartInteraction() => World.Routines.Replace(ref _delay, _pass ??= Pass());

    public override void InterruptInteraction() => _delay.Stop();

    private IEnumerable<Wait> Pass()
    {
        yield return IgnoreTimeScale ? Wait.RealSeconds(Delay) : Wait.Seconds(Delay);
        CompleteInteraction();
    }
}
