using static GameCore.Gameplay.Advertisement.PopupLifecycle.PopupLifecycleState;

namespace GameCore.Gameplay.Advertisement.PopupLifecycle;

/// <summary>The state of one offer, and the timer that ends it.</summary>
internal sealed class PopupLifecycleRuntime(PopupLifecycleEntry entry, SavableTimer activeTimer, SavableTimer inactiveTimer)
{
    public PopupLifecycleEntry Entry => entry;
    public SavableTimer ActiveTimer => activeTimer;
    public SavableTimer InactiveTimer => inactiveTimer;

    public PopupLifecycleState CurrentState { get; private set; }

    public SavableTimer? Timer => CurrentState switch
    {
        Active => activeTimer,
        Inactive => inactiveTimer,
        _ => null,
    };

    /// <summary>Whatever its timers have stored from an earlier round counts for nothing.</summary>
    public void Enter(PopupLifecycleState state, int seconds)
    {
        activeTimer.Stop();
        inactiveTimer.Stop();
        CurrentState = state;
        if (seconds > 0) Timer?.StartAnew(seconds, ignoreTimeScale: true);
    }

    /// <summary>What has become of a stored state by now, and for how long. A clock that was set back prolongs nothing.</summary>
    public (PopupLifecycleState State, int Seconds) CatchUp(PopupLifecycleEntryState? stored, DateTime now)
    {
        if (stored == null) return (entry.InitialState, entry.SecondsOf(entry.InitialState));
        var left = (long)(UserTimeTracker.MomentOf(stored.StateEndsAtTicks) - now).TotalSeconds;
        if (stored.State is Active or Inactive && left > 0) return (stored.State, (int)Math.Min(left, entry.SecondsOf(stored.State)));
        var restLeft = entry.InactiveDurationSeconds + left;
        return stored.State == Active && restLeft > 0 ? (Inactive, (int)restLeft) : (Ready, 0);
    }
}
