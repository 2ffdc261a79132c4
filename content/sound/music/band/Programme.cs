namespace Content.Sounds;

/// <summary>What a band remembers while nobody listens: how far it has come, and how awake the land is.</summary>
public sealed class Programme
{
    private bool _hasStarted;

    /// <summary>From 0, when all sleeps and a single guitar plays, to 1 with the whole band.</summary>
    public float Awake { get; set; }

    /// <summary>How many pieces have been heard. One that was broken off at once comes again.</summary>
    public int Heard { get; set; }

    /// <summary>The band grows with the story, and a new sitting begins with another piece than the last one.</summary>
    public void Follow(int missionsDone, int missions)
    {
        Awake = (float)missionsDone / missions;
        if (!_hasStarted) Heard = missionsDone;
        _hasStarted = true;
    }

    /// <summary>
    /// The pieces come as they were written at first and in another order in each later round. Their number is prime, so that every
    /// stride meets all of them.
    /// </summary>
    public static int PieceAt(int heard, int pieces) => heard % pieces * (1 + heard / pieces % Math.Max(pieces - 1, 1)) % pieces;
}
