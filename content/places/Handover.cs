namespace Content.Places;

/// <summary>Hands things over between a shelf and whoever stands in an area.</summary>
public static class Handover
{
    /// <summary>Three things a second.</summary>
    private static readonly ItemTransferAnimationPreset Brisk = new() { JumpDuration = 0.13f, FollowDuration = 0.2f };

    public const InteractionEntityType Carriers = InteractionEntityType.Player | InteractionEntityType.Assistant;

    public static void Add(SceneObject place, string id, IItemHolder shelf, TransferType type, InteractableArea area)
    {
        var spot = place.AddChild("Handover");
        spot.Add(new ItemTransferMediator
        {
            ID = id,
            Type = type,
            InteractableArea = area,
            ItemHolder = shelf,
            Transmitter = spot.Add(new ItemTransmitter { AnimationPreset = Brisk }),
        });
    }

    /// <summary>A shelf that is filled by whoever brings goods.</summary>
    public static ItemHolder Delivery(Site site, Ware ware, Vector3 at, int rows = 2)
    {
        var shelf = Shelf.Add(site.Object, at, ware, rows);
        Add(
            site.Object,
            $"{site.Id}_input",
            shelf,
            TransferType.Input,
            Area.Add(site.Object, site.Delivery, Carriers, GroundSign.Drop, emblem: ware.Kind.Icon));
        return shelf;
    }
}
