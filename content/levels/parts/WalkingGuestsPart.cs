using Content.Guests;
using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Levels;

/// <summary>Guests on foot come by the road: a stream of their own for each place that an entrance leads to. From there on the places lead them.</summary>
internal sealed class WalkingGuestsPart : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        var root = scene.Root.AddChild("Guests");
        var places = scene.Places;
        var guest = scene.Guest;
        var wayOut = places.OfKind(PlaceKind.Exit).First().Object.Get<ActorInteractablePlace>();
        var clothes = GuestClothes.Make();
        List<AutoActorSpawn> streams = [];
        foreach (var entrance in places.OfKind(PlaceKind.Entrance))
            foreach (var first in entrance.Row.LeadsTo)
            {
                var interval = first.Kind == PlaceKind.Till ? Entrance.Brisk : Entrance.Strolling;
                streams.Add(Entrance.Build(scene.At(entrance.Name, root), guest, clothes, places.Visited([first]).Single(), wayOut, interval));
            }
        root.Add(new Rehearsal(streams[0].ActorFactory, wayOut.Object.Get<ActorDespawner>()));
        scene.Entrances.AddRange(streams);
    }
}
