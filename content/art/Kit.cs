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
        Picture? grain = null;
        Parallel.Invoke( // the slowest first
            () => horses = new(cache),
            () => people = new(cache),
            () => pieces = new(cache),
            () => grain = Art.Grain.Get(cache));
        Pieces = pieces!;
        People = people!;
        Horses = horses!;
        Grain = grain!;
    }

    /// <summary>What stands, grows and lies about, and what people hold.</summary>
    public PieceArt Pieces { get; }

    public PeopleArt People { get; }
    public HorseArt Horses { get; }

    /// <summary>Of the ground under everything.</summary>
    public Picture Grain { get; }

    public EffectArt Effects { get; } = new();
}
