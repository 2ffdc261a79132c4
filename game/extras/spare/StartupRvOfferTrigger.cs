/*
 * Queues one offer after DelaySeconds; Pick runs inside the callback, so the choice is made when
 * the wait ends.
 */
namespace GameCore.Gameplay.Advertisement;

/// <summary>Once, shortly after the game has started.</summary>
internal sealed class StartupRvOfferTrigger : RvOfferTrigger
{
    public int DelaySeconds { get; init; } = 5;

    public override void Initialize(RvOfferTriggerContext context)
    {
        base.Initialize(context);
        WaitFor(DelaySeconds, () => context.Queue.Show(Pick(Priority), context.OnFired));
    }
}
