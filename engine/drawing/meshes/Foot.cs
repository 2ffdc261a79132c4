namespace Engine;

/// <summary>What stays of a thing that is in the way, since one still walks into it.</summary>
public enum Foot
{
    /// <summary>Nothing: it hangs high, or bends aside.</summary>
    None,

    /// <summary>All of it, as glass: it is no more than a pole with a lamp or a sign, and its foot alone would be a stub.</summary>
    Pole,

    /// <summary>The foot of a trunk or of posts, with the rails between them that one looks over.</summary>
    Posts,

    /// <summary>The foot of its walls, which are cut off.</summary>
    Walls,

    /// <summary>
    /// All that one looks over, such as a counter, a plinth, the rim of a well, or the floor below an open roof with its tubs. Only what rises above
    /// it is gone.
    /// </summary>
    Table,

    /// <summary>All of it, but it sinks: cut off it would be hollow.</summary>
    Heap,
}
