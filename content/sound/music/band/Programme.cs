namespace Content.Sounds;

/// <summary>What a band remembers while nobody listens: how far it has come, and how awake the land is.</summary>
public sealed class Programme
{
    /// <summary>From 0, when all sleeps and a single guitar plays, to 1 with the whole band.</summary>
    public float Awake { get; set; }

    /// <summary>How many pieces have been begun.</summary>
    public int Begun { get; set; }

    /// <summary>
    /// The pieces come as they were written at first and in another order in each later round. Their number is prime, so that every
    /// stride meets all of them.
    /// </summary>
    public static int PieceAt(int begun, int pieces) => begun % pieces * (1 + begun / pieces % Math.Max(pieces - 1, 1)) % pieces;
}
