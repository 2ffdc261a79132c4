using Content.Interface;

namespace Content.Places;

/// <summary>A short stop in front of several places: horses wait here until one of them has room, and a board tells who is inside.</summary>
internal static class YardGate
{
    private const float OverHead = 3.1f;

    public static void Build(Site site)
    {
        var queue = HorseQueue.Add(site, length: 2);
        var first = site.Object.ToLocal(queue.Object.Children[0].Position);
        var full = WorkBar.Add(site.Object, Icon.Clock.Sprite, first with { Y = OverHead }); // he waits until one has room for him
        full.Content.Name = "yard_is_full";
        var gate = site.Object.Add(new ChainActorInteractablePlace
        {
            ActorHolder = queue,
            InteractionChain = new(site.Object.Add(new WaitUntilNextDestinationIsFree { ProgressBar = full })),
        });
        TrackBoard.Add(site.Object, gate);
    }
}
