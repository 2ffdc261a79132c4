namespace KestrumTemplates.RvPlacements;

public enum VipState
{
    NotVip = 0,

    /// <summary>On her way, or waiting.</summary>
    InQueue = 1,

    /// <summary>Her time is over, and this is the last chance.</summary>
    TimeComplete = 2,

    Walk = 3,
}

/// <summary>There is one famous guest at a time. Nothing of her is stored.</summary>
public sealed class VipContainer(IPlayerLevelService playerLevelService)
{
    public const int StartSpawnInt = 3;

    private readonly WeakReference<CustomerActor?> _customerActor = new(null); // she would keep her whole scene in memory

    public VipState VipState { get; set; }

    public bool CanSpawnVip => !(VipState != VipState.NotVip && IsAround) && playerLevelService.GetLevel() >= StartSpawnInt;

    /// <summary>One who has ended with her scene, or is back in her pool, keeps nobody away.</summary>
    private bool IsAround => _customerActor.TryGetTarget(out var guest) && guest.IsAlive() && guest.Object.IsActive;

    /// <summary>When the last one has set out, by the clock of the game, whose start counts as one.</summary>
    public double LastCame { get; private set; }

    public void BindVipActor(CustomerActor customerActor)
    {
        _customerActor.SetTarget(customerActor);
        LastCame = customerActor.World.Clock.Time;
    }
}
