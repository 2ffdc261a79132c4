using Content.Art.Effects;
using Content.Art.Pieces;

namespace Content.Horses;

/// <summary>
/// What places give horses to wear. A piece springs up on whoever gets it, and knows nothing of the scene, which the player's horse may leave in it.
/// </summary>
internal static class WornPieces
{
    /// <summary>The effects that follow some of them.</summary>
    private static readonly Dictionary<string, ParticleLook> Trails = new()
    {
        ["silver_shoe"] = GardenEffects.Glint,
        ["daisy_tail"] = GardenEffects.PetalTrail,
        ["rose_tail"] = GardenEffects.PetalTrail,
        ["star_tail"] = GardenEffects.PetalTrail,
        ["lavender_tail"] = GardenEffects.PetalTrail,
    };

    public static HorseAccessoryPool Of(PieceArt pieces) => new(null, Art.Pieces.Finery.Recipes.Keys.Concat(Bows.Recipes.Keys).Select(piece =>
        new HorseAccessoryAsset { AssetID = piece, AccessoryTemplate = Make(pieces, piece) }));

    private static Template Make(PieceArt pieces, string piece) => new(piece, one =>
    {
        var look = one.AddChild("Look").With(new View(pieces[piece]) { CastsShadow = false });
        look.Add(new OnEnableScaleAnimation { StartScale = new(0.05f), Duration = 0.45f, Ease = Ease.OutBack });
        if (Trails.TryGetValue(piece, out var trail)) one.Add(new ParticleEmitter(trail));
    });
}
