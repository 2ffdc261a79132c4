using Content.Scenes;

namespace Content.Places;

/// <summary>Whoever stands on a mark of a place is to see who is served there, whatever stands before that.</summary>
internal static class ShowsGuest
{
    private const float Breast = 1.2f, HalfWidth = 0.8f; // metres: of a horse, or of a guest and the next one

    public static void Tell(Site site)
    {
        if (site.Object.Find<ActorInteractablePlace>()?.ActorHolder is not ActorHolder queue) return;
        var marks = site.Scene.Scenery.Marks.Where(mark => mark.Place.Name == site.Name && mark.IsUsed).Select(static mark => mark.Position);
        var first = queue.Object.Get<ActorSlot>().Object;
        first.Add(new InSight { Offset = new(0, Breast, 0), HalfWidth = HalfWidth, Within = Area.Beside, From = [.. marks] });
    }
}
