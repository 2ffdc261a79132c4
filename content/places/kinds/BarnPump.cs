/*
 * Lets a player pump water into a bucket and carries the bucket over to a bench for pickup. Two
 * holders take part: the spout, with room for a single bucket, and the bench. Two spawners feed
 * them, one with empty buckets and one with full ones. The chain at the end of Build ties both
 * together, while a timer on the bench adds buckets without anybody pumping.
 */
using Content.Tables;

namespace Content.Places;

/// <summary>Whoever pumps fills the bucket below the spout, and that goes onto the bench. The spring also fills one by itself now and then.</summary>
internal static class BarnPump
{
    private const float FillingTime = 2, SpringTime = 20;

    private static readonly Vector3 Bench = new(-1.9f, 0.92f, 0), BelowSpout = HandPump.Spout with { Y = 0.22f };

    public static void Build(Site site)
    {
        var place = site.Object;
        // Queued as a link rather than run here, since it looks up a child of the breakables by
        // the name MissionTable gives for this site.
        site.Scene.Links.Add(() => site.Scene.Breakables.Child(MissionTable.Named($"breakItems_{site.Name}").Name)!.Add(new SpringMoment(site)));
        var pump = new HandPump(site);
        var bench = Handover.Pickup(site, Bench, rows: 1);
        Shelf.Keep(bench, site.Product, RecordKeys.Product(site.Id));
        pump.TellWhen(() => bench.IsFull, "No room for another bucket.");
        var spout = Shelf.Add(place, BelowSpout, site.Product with { Room = 1 }, rows: 1);
        var full = Buckets(site, bench, Wares.BucketLiters);
        var empty = Buckets(site, spout, 0);
        // Goes on the bench's object, which already carries the spawner of full buckets, and not
        // on the spout with its empty ones.
        bench.Object.Add(new AutoItemSpawn { SpawnDelay = SpringTime });
        // The rate is derived from the target: a whole bucket divided by FillingTime, so an empty
        // one is full after 2 seconds however many liters it holds.
        place.Add(new LiquidAdder { InteractableArea = pump.Area, ItemHolder = spout, LitersPerSecond = Wares.BucketLiters / FillingTime });

        var work = pump.Show();
        var filling = pump.Area.Object.Add(new WaitCountLiquidInteractionBehavior // missions lead to where it hangs
        {
            ItemHolder = spout, TargetCount = Wares.BucketLiters, UsePopup = true, ProgressBar = pump.Bar,
        });
        place.Add(new PumpTaskTracker { Containers = [new(site.Name, filling)] });
        // The order matters: the filling needs the empty bucket at the spout, and the wait for a
        // free slot comes before the removal, so a bucket stays below the spout until the bench
        // can take it.
        place.Add(new PlayerInteractablePlace
        {
            InteractionChain = new(
                place.Add(new SpawnItemInteractionBehavior { ItemSpawner = empty }),
                place.Add(new ActivatorBaseEventInteractionBehavior { Events = [work], IsActivate = true }),
                filling,
                place.Add(new ActivatorBaseEventInteractionBehavior { Events = [work], IsActivate = false }),
                place.Add(new WaitFreeSlotInHolderInteractionBehavior { ItemHolder = bench }),
                place.Add(new RemoveItemWithHolder { ItemHolder = spout, ItemData = site.Product.Kind }),
                place.Add(new SpawnItemInteractionBehavior { ItemSpawner = full })),
        });
    }

    /// <summary>Buckets come out of their pool full, so each is told what it holds.</summary>
    private static ItemSpawner Buckets(Site site, ItemHolder holder, float liters)
    {
        var spawner = holder.Object.Add(new ItemSpawner { ItemPrefab = site.Product.Template, ItemHolder = holder });
        // Set at each spawn, so that a reused bucket starts at 0 below the spout and at
        // BucketLiters on the bench.
        spawner.OnSpawned += bucket => bucket.Object.Get<LiquidHolder>().CurrentLiters = liters;
        return spawner;
    }
}
