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

    private CustomerActor? _customerActor;

    public VipState VipState { get; set; }

    /// <summary>One who has ended with her scene, or is back in her pool, keeps nobody away.</summary>
    public bool CanSpawnVip => !(VipState != VipState.NotVip && _customerActor.IsAlive() && _customerActor.Object.IsActive)
        && playerLevelService.GetLevel() >= StartSpawnInt;

    public void BindVipActor(CustomerActor customerActor) => _customerActor = customerActor;
}
