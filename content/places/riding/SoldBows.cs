using Content.Art.Effects;
using Content.Art.Horses;
using Content.Horses;
using Content.Riders;
using Content.Scenes;
using Content.Tables;
using Content.Talkers;

namespace Content.Places;

/// <summary>Some of what guests buy on foot is for their horses. Each place that sells it has a colour of its own.</summary>
internal static class SoldBows
{
    private const float Each = 0.55f; // seconds

    private static readonly Vector3 Mane = new(0, 1.8f, 0.4f);

    /// <summary>The pieces that a horse wears from there, and where; none if that is for people.</summary>
    public static (string Piece, Bone Bone)[] Of(Site site)
    {
        var row = site.Row;
        if (row.Ware is not { Worn: [_, ..] colors }) return [];
        var number = Array.FindAll(PlaceRow.All, other => other.Scene == row.Scene && other.Ware == row.Ware).IndexOf(row);
        var color = number < colors.Length ? colors[number] : throw row.Line.Wrong($"horses need one more colour of {row.Ware.Name} for it");
        return [($"{color}_collar", Bone.SocketNeck), ($"{color}_tail_bow", Bone.SocketTail)];
    }

    /// <summary>All that is sold in a scene, with the places that sell it.</summary>
    public static AdornedHorses.Shelf[] In(SceneInMaking scene) =>
    [
        .. from site in scene.Places.OfKind(PlaceKind.BowStand).Concat(scene.Places.OfKind(PlaceKind.Stand))
           let bows = Of(site)
           where bows.Length > 0
           select new AdornedHorses.Shelf(site.Object, Make(site, bows)),
    ];

    /// <summary>The player's own horse is the first to wear them, and buyers show and say for whom they are.</summary>
    public static void Announce(Site site, ActorInteractablePlace shelf)
    {
        if (Of(site) is not [_, ..] bows) return;
        site.Object.Add(new ForMyHorse(shelf));
        BuyersHorse.Build(site, Make(site, bows));
        new Stall(site).Treat(own => PutOn(own, bows));
    }

    /// <summary>One after the other, and off the horse prances with them.</summary>
    public static InteractionBehaviorBase PutOn(Stall stall, (string Piece, Bone Bone)[] bows) => stall.InTurn(
        stall.Act(Clips.Pet, share: 0),
        stall.InTurn(bows.SelectMany((bow, i) => new[] { stall.Pause(Each), stall.Wear(bow.Piece, bow.Bone), stall.Sound($"braid-{i + 1}") })),
        stall.Burst(stall.Effect(WaterEffects.Gleam, Mane), "gleam"),
        stall.Act(Clips.Prance, share: 0.8f));

    private static Finery[] Make(Site site, (string Piece, Bone Bone)[] bows) =>
        [.. bows.Select(bow => new Finery(site.Scene.Container.Get<HorsePieces>().Worn(bow.Piece), $"{bow.Bone}", default, default))];
}
