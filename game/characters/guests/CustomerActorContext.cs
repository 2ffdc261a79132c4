namespace GameCore.Gameplay.AI;

public sealed class CustomerActorContext : IActorContext
{
    /// <summary>Where a guest goes who has nothing else to do.</summary>
    public SceneObject? Point { get; set; }

    /// <summary>The horse with which they have come.</summary>
    public HorseActor? Horse { get; set; }

    /// <summary>Whether they are to sit on it. The places that the horse visits change it.</summary>
    public bool IsRiding { get; set; }

    /// <summary>Where they may go next; the list belongs to the place that named it.</summary>
    public IReadOnlyList<ActorInteractablePlace> Destinations { get; set; } = [];

    /// <summary>The way home, open to them wherever they are.</summary>
    public ActorInteractablePlace? Exit { get; set; }

    /// <summary>Makes it serve for the guest's next visit, on foot.</summary>
    public CustomerActorContext OnFoot(IReadOnlyList<ActorInteractablePlace> destinations, ActorInteractablePlace? exit)
    {
        Point = null;
        Horse = null;
        IsRiding = false;
        Destinations = destinations;
        Exit = exit;
        return this;
    }

    /// <summary>Makes it serve for the guest's next visit, in the saddle.</summary>
    public CustomerActorContext Riding(HorseActor horse, SceneObject point)
    {
        Point = point;
        Horse = horse;
        IsRiding = true;
        Destinations = [];
        Exit = null;
        return this;
    }
}
