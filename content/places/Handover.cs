using Content.Manners;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>Hands things over between a shelf and whoever stands in an area.</summary>
public static class Handover
{
    /// <summary>Three things a second.</summary>
    private static readonly ItemTransferAnimationPreset Brisk = new() { JumpDuration = 0.13f, FollowDuration = 0.2f };

    public const InteractionEntityType Carriers = InteractionEntityType.Player | InteractionEntityType.Assistant;

    public static string IdOf(string place, TransferType type) => type == TransferType.Input ? $"{place}_input" : $"{place}_output";

    public static void Add(SceneObject place, string id, IItemHolder shelf, TransferType type, InteractableArea area)
    {
        var spot = place.AddChild("Handover");
        area.Hesitation ??= type == TransferType.Output ? spot.Add(new Unasked(area, shelf)).Hesitation : new SentElsewhere(area, shelf).Before;
        spot.Add(new ItemTransferMediator
        {
            ID = id,
            Type = type,
            InteractableArea = area,
            ItemHolder = shelf,
            Transmitter = spot.Add(new ItemTransmitter { AnimationPreset = Brisk }),
        });
        spot.Add(new IdleHands(area, (BaseHolder)shelf, type));
    }

    /// <summary>A shelf that is filled by whoever brings goods.</summary>
    public static ItemHolder Delivery(Site site, Vector3 at, int rows = 2)
    {
        var shelf = Shelf.Add(site.Object, at, site.Ware, rows);
        Shelf.Keep(shelf, site.Ware, RecordKeys.Stock(site.Id));
        var area = Area.Add(site.Counter, site.Delivery, Carriers, GroundSign.Drop, emblem: site.Ware.Kind.Icon);
        Add(site.Object, IdOf(site.Name, TransferType.Input), shelf, TransferType.Input, area);
        return shelf;
    }

    /// <summary>A shelf from which the product of a place is fetched.</summary>
    public static ItemHolder Pickup(Site site, Vector3 at, int rows = 2)
    {
        var shelf = Shelf.Add(site.Object, at, site.Product, rows);
        var area = Area.Add(site.Object, site.Pickup, Carriers, GroundSign.Take, emblem: site.Product.Kind.Icon);
        Add(site.Object, IdOf(site.Name, TransferType.Output), shelf, TransferType.Output, area);
        if (site.KnownAs != "") area.Object.Add(new Lack.Supply(site.Product.Kind, site.KnownAs));
        return shelf;
    }
}
