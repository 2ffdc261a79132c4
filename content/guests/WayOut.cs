namespace Content.Guests;

/// <summary>Where guests go home. Several may be on their way there at once.</summary>
public static class WayOut
{
    private const int Room = 12;

    public static ActorInteractablePlace Build(SceneObject place)
    {
        var queue = place.AddChild("Queue");
        var holder = queue.Add(new ActorHolder());
        for (var i = 0; i < Room; i++) queue.AddChild("Slot").Add(new ActorSlot());
        return place.Add(new DespawnActorInteractablePlace { ActorHolder = holder, ActorDespawner = place.Add(new ActorDespawner()) });
    }
}
