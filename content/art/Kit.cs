using Content.Art.Effects;
using Content.Art.Horses;
using Content.Art.People;
using Content.Art.Pieces;

namespace Content.Art;

/// <summary>Everything that can be seen in the game. It is made on all cores, and kept for the next start.</summary>
public sealed class Kit
{
    public Kit(MakingCache cache)
    {
        PieceArt? pieces = null;
        PeopleArt? people = null;
        HorseArt? horses = null;
        Parallel.Invoke(() => horses = new(cache), () => people = new(cache), () => pieces = new(cache)); // the slowest first
        Pieces = pieces!;
        People = people!;
        Horses = horses!;
    }

    /// <summary>What stands, grows and lies about, and what people hold.</summary>
    public PieceArt Pieces { get; }

    public PeopleArt People { get; }
    public HorseArt Horses { get; }
    public EffectArt Effects { get; } = new();
}
