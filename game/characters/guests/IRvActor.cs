namespace GameCore.Gameplay.AI;

/// <summary>Somebody who may be a famous guest.</summary>
public interface IRvActor
{
    bool IsReward { get; set; }

    VipRvState VipState { get; set; }
}
