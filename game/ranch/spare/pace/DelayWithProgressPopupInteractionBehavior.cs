/*
 * Fills a progress bar over Delay seconds while the chain has already moved on. StartInteraction
 * starts the routine and completes in the same call, so the filling outlives the step and
 * InterruptInteraction may come long after completion.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Shows how a wait passes that a later step makes. The chain goes on at once.</summary>
internal sealed class DelayWithProgressPopupInteractionBehavior : InteractionBehaviorBase
{
    private Routine _filling;

    /// <summary>Seconds.</summary>
    public float Delay { get; init; } = 1;

    public bool IgnoreTimeScale { get; init; }
    public InteractionProgressBarWUI? ProgressBar { get; init; }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        ProgressBar?.HideImmediately();
    }

    public override void StartInteraction()
    {
        if (ProgressBar != null)
        {
            ProgressBar.Show();
            ProgressBar.ResetFill();
            ProgressBar.StartBounce();
            World.Routines.Replace(ref _filling, Fill(ProgressBar));
        }
        CompleteInteraction();
    }

    public override void InterruptInteraction()
    {
        // Without a running routine there is nothing to undo; a running one also proves that
        // ProgressBar is not null.
        if (!_filling.IsRunning) return;
        _filling.Stop();
        ProgressBar!.StopBounce();
        ProgressBar.HideImmediately();
    }

    private IEnumerator<Wait> Fill(InteractionProgressBarWUI bar)
    {
        // With Delay 1 and frames of 0.25 the bar shows 0, 0.25, 0.5, 0.75 and then 1. A Delay of
        // 0 skips the loop, so nothing is divided by zero.
        for (var elapsed = 0f; elapsed < Delay; elapsed += IgnoreTimeScale ? World.Clock.RealDelta : World.Clock.Delta)
        {
            bar.Fill(elapsed / Delay);
            yield return Wait.Frame;
        }
        bar.Fill(1);
        bar.StopBounce();
        bar.Hide();
    }
}
