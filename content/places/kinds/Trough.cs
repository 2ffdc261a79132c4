/*
 * Joins two flows at one basin: carriers bring buckets to the delivery area, where a mediator
 * pours them into the water, and each horse's chain takes one bucket's worth out before it drinks.
 * KeepsLiquid ties the stock to a record key of the site. Treat adds a second sequence with its
 * own bucket, which takes nothing from the basin.
 */
using Content.Art.Effects;
using Content.Art.Horses;
using Content.Interface;
using Content.Manners;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>A horse drinks a bucket of water. Buckets are brought and poured in; the pile lies behind it, on the side of the delivery.</summary>
internal static class Trough
{
    private const int Buckets = 6;

    private static readonly Vector3 Muzzle = new(0, 0.55f, 1.25f);

    private static readonly LiquidPourAnimationPreset Pouring = new()
    {
        TargetOffset = new(0, 0.7f, 0),
        JumpDuration = 0.4f,
        JumpHeight = 0.8f,
        ShrinkStartNormalizedTime = 0.7f,
        StepDelay = 0.1f,
    };

    public static void Build(Site site)
    {
        var stall = new Stall(site);
        // Capacity is counted in buckets, the same unit a horse takes, so a full basin serves six
        // horses.
        var water = Basin.Add(site, at: default, yaw: 0, new() { Type = LiquidType.Water, Capacity = Buckets * Wares.BucketLiters });
        site.Object.Add(new KeepsLiquid { UniqueID = RecordKeys.Stock(site.Id), LiquidHolder = water });
        var delivery = Area.Add(site.Counter, site.Delivery, Handover.Carriers, GroundSign.Drop, emblem: site.Ware.Kind.Icon);
        site.Object.Add(new LiquidTransferMediator
        {
            Type = TransferType.Input,
            TargetHolder = water,
            InteractableArea = delivery,
            Transmitter = site.Object.Add(new ItemToLiquidTransmitter { Preset = Pouring }),
        });
        site.Object.Add(new IdleHands(delivery, water, TransferType.Input));
        // This one step has two users: it ends the chain of the stall, and the tracker below
        // counts it as a drink. It therefore has to be built before both.
        var thanks = delivery.Object.Add(new FunctionInteractionBehavior // missions lead to where it hangs
        {
            Operations = new(stall.Burst(stall.Effect(EffectArt.LookOf("glad"), new(0, 2.1f, 0.8f)), "snort")),
        });
        site.Object.Add(new DrinkTaskTracker { Containers = [new(site.Name, thanks)] });
        // Kept in a variable because the same step goes into the chain and to Treat as what was
        // served.
        var drinking = Drink(stall);
        stall.Open(queue: 2, CoinSpots.Of(PlaceKind.Trough, site.Delivery.X),
            stall.Step(new GetLiquidInteractionBehavior
            {
                LiquidHolder = water,
                GetLiters = Wares.BucketLiters,
                ProgressBar = WorkBar.Add(site.Object, Icon.Water.Sprite, stall.Overhead, site.Delivery with { Y = 1.8f }),
            }),
            drinking,
            thanks);
        // The inner choice is the fallback of the outer: level 1 drinks plain water, level 2 gets
        // the bloom, level 3 and above the apple. All three variants are built at once, each with
        // its own Drink, and the level only picks one.
        stall.Treat(own =>
        {
            own.Improvise("bucket", Muzzle with { Y = 0 }, size: 1.7f);
            var mint = own.InTurn(Float(site, own, "bloom"), Drink(own));
            var apple = own.InTurn(Float(site, own, "red_apple"), Drink(own));
            return own.FromLevel(3, apple, otherwise: own.FromLevel(2, mint, otherwise: Drink(own)));
        }, served: drinking);
    }

    /// <summary>
    /// The sips start 0.3 seconds into the clip and last 2.6, so this takes at least 2.9 seconds.
    /// </summary>
    private static InteractionBehaviorBase Drink(Stall stall) => stall.Together(
        stall.Act(Clips.Drink, share: 0.9f),
        stall.InTurn(stall.Pause(0.3f), stall.With("drink", stall.With(stall.Effect(WaterEffects.Sips, Muzzle), stall.Pause(2.6f)))));

    /// <summary>What gives the water its taste drops in, and lies on it until the horse has drunk.</summary>
    private static InteractionBehaviorBase Float(Site site, Stall stall, string piece)
    {
        var thing = stall.LeaveBehind(stall.Spot(piece, Muzzle).With(site.View(piece)));
        // It starts without a size, grows to 0.6 when its turn comes, and the tidying step shrinks
        // it to 0 again for the next horse.
        thing.LocalScale = Vector3.Zero;
        stall.Tidy(stall.Resize(thing, 0));
        return stall.InTurn(stall.Resize(thing, 0.6f), stall.Burst(stall.Effect(WaterEffects.Sips with { Rate = 0, Burst = 12 }, Muzzle), "splash"));
    }
}
