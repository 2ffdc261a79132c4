namespace Content.Places;

/// <summary>A short stop in front of several places: horses wait here until one of them has room, and a board tells who is inside.</summary>
internal static class YardGate
{
    public static void Build(Site site)
    {
        var gate = site.Object.Add(new ChainActorInteractablePlace
        {
            ActorHolder = HorseQueue.Add(site, length: 2),
            InteractionChain = new(site.Object.Add(new WaitUntilNextDestinationIsFree())),
        });
        TrackBoard.Add(site.Object, gate);
    }
}
