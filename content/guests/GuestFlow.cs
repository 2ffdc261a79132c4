using Content.Places;
using Content.Tables;

namespace Content.Guests;

/// <summary>Guests on foot come by the road: a stream of their own for each place that an entrance leads to. From there on the places lead them.</summary>
internal static class GuestFlow
{
    public static AutoActorSpawn[] Build(SceneObject root, UsedPlaces places, Template guest)
    {
        var (wayOut, clothes) = (places.OfKind(PlaceKind.Exit).First().Object.Get<ActorInteractablePlace>(), GuestClothes.Make());
        List<AutoActorSpawn> streams = [];
        foreach (var entrance in places.OfKind(PlaceKind.Entrance))
            foreach (var first in entrance.Row!.LeadsTo)
            {
                var interval = first.Kind == PlaceKind.Till ? Entrance.Brisk : Entrance.Strolling;
                streams.Add(Entrance.Build(entrance.Scene.At(entrance.Name, root), guest, clothes, places.Visited([first]).Single(), wayOut, interval));
            }
        root.Add(new Rehearsal(streams[0].ActorFactory, wayOut.Object.Get<ActorDespawner>()));
        return [.. streams];
    }
}
