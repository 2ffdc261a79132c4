namespace GameCore.Gameplay.AI;

public sealed class HorseActorContext : IActorContext
{
    /// <summary>Belongs to the horse for the whole visit, in the saddle or on foot.</summary>
    public CustomerActor? Rider { get; set; }

    /// <summary>Where the horse can go from where it is.</summary>
    public SplineRoad? SplineRoad { get; set; }

    /// <summary>Makes it serve for the horse's next visit.</summary>
    public HorseActorContext Renewed(CustomerActor rider, SplineRoad road)
    {
        Rider = rider;
        SplineRoad = road;
        return this;
    }
}
