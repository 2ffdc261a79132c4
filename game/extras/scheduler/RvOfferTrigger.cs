namespace GameCore.Gameplay.Advertisement;

/// <summary>An occasion at which an offer comes up by itself.</summary>
public abstract class RvOfferTrigger : IDisposable
{
    private Timer? _timer;

    /// <summary>If any are named, it picks only among these.</summary>
    public IReadOnlyList<RvOfferWindowType> AllowedWindowTypes { get; init; } = [];

    protected RvOfferTriggerContext Context { get; private set; } = null!;

    protected bool IsWaiting => _timer is { IsRunning: true };

    protected WeightedRvOfferPickStrategy Weighted => new(Context.World.Chance);

    protected PriorityRvOfferPickStrategy Priority => new(Weighted);

    public virtual void Initialize(RvOfferTriggerContext context) => Context = context;

    /// <summary>Also one of its own.</summary>
    public virtual void OnAnyPopupFired() { }

    public virtual void Dispose()
    {
        _timer?.Stop();
        GC.SuppressFinalize(this);
    }

    protected IReadOnlyList<RvOfferPopupEntry> Pick(IRvOfferPickStrategy strategy)
    {
        var allowed = Context.Entries.Where(entry => AllowedWindowTypes.Count == 0 || AllowedWindowTypes.Contains(entry.WindowType));
        return strategy.Pick([.. allowed.Where(Context.Checker.IsAvailable)], Context.SaveData, Context.Config.WeightDecayFactor);
    }

    /// <summary>In real time, in place of the wait before.</summary>
    protected void WaitFor(int seconds, Action? then = null)
    {
        _timer?.Stop();
        _timer = new(Context.MessagingClient, Context.UserTimeTracker);
        _timer.OnComplete += (_, _) => then?.Invoke();
        _timer.Start(seconds, ignoreTimeScale: true);
    }
}
