namespace GameCore.Gameplay;

/// <summary>
/// What comes without being asked for interrupts nothing then: no screen is open, and the rider stands with empty hands somewhere where
/// nothing waits for him.
/// </summary>
public sealed class QuietMoment(World world, IUIChainService chain)
{
    private const float Rest = 2; // seconds: who only stops for a breath goes on at once

    public bool IsNow => chain.IsRunningInBackground && world.Find<Player>() is not
        ({ IsMoving: true } or { IsAtWork: true } or { IsHandsEmpty: false } or { CurrentMoveController.IsEnabled: false }
            or { CurrentInteractionState: PlayerInteractionState.Interacting });

    /// <summary>Waits until the rider has rested for a while.</summary>
    /// <param name="isStillFit">Whatever else has to hold all that time.</param>
    public IEnumerator<Wait> Await(Action come, Func<bool>? isStillFit = null)
    {
        for (var rested = 0f; rested < Rest; rested = IsNow && isStillFit?.Invoke() != false ? rested + world.Clock.RealDelta : 0) yield return Wait.Frame;
        come();
    }
}
