using Content.Art.Pieces;

namespace Content.Places;

/// <summary>A piece that springs up on a horse which is given it. It knows nothing of its scene, which the player's horse may leave in it.</summary>
internal static class Worn
{
    public static Template Make(PieceArt pieces, string piece, ParticleLook? trail = null) => new(piece, one =>
    {
        var look = one.AddChild("Look").With(new View(pieces[piece]) { CastsShadow = false });
        look.Add(new OnEnableScaleAnimation { StartScale = new(0.05f), Duration = 0.45f, Ease = Ease.OutBack });
        if (trail != null) one.Add(new ParticleEmitter(trail));
    });
}
