namespace GameCore.Gameplay.AI;

/// <summary>What a resting horse minds, each in metres that it would rather walk than rest there.</summary>
internal sealed record RestingManners
{
    /// <summary>Somebody wants to see it.</summary>
    public static readonly RestingManners Called = new() { NearWork = 5, OnRoad = 2, InGap = 3, OnWay = 3, Cramped = 9, Unseen = 40 };

    /// <summary>Its rider has got off there and is still about: he looks for it where he left it, so it makes room by as few steps as it can.</summary>
    public static readonly RestingManners Left = new()
    {
        ForMoment = true, Berth = 2.1f, NearWork = 2, OnRoad = 10, InGap = 6, OnWay = 6, Cramped = 5, Apart = 6, BelowTree = 10, Unseen = 40,
    };

    /// <summary>It comes along or waits by itself: rather where nobody sees it than in anybody's way.</summary>
    public static readonly RestingManners Alone = new()
    {
        NearWork = 50, OnRoad = 36, InGap = 30, OnWay = 30, InRoom = 80, Cramped = 9, BelowTree = 10, Unseen = 10,
    };

    public float NearWork { get; private init; }
    public float OnRoad { get; private init; }
    public float InGap { get; private init; }

    /// <summary>Along the guide line.</summary>
    public float OnWay { get; private init; }

    /// <summary>Full of places of work.</summary>
    public float InRoom { get; private init; }

    /// <summary>With something solid in its sides.</summary>
    public float Cramped { get; private init; }

    /// <summary>Something stands between it and its rider.</summary>
    public float Apart { get; private init; }

    public float BelowTree { get; private init; }
    public float Unseen { get; private init; }

    /// <summary>It will soon go on with him.</summary>
    public bool ForMoment { get; private init; }

    /// <summary>How many metres it leaves its rider.</summary>
    public float Berth { get; private init; } = 2.6f;
}
