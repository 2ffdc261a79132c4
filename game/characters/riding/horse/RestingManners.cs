namespace GameCore.Gameplay.AI;

/// <summary>What a resting horse minds, and how much.</summary>
internal sealed record RestingManners
{
    /// <summary>So many metres it would rather walk than rest there.</summary>
    public const float Little = 3, Some = 10, Much = 30, Most = 80;

    /// <summary>Somebody wants to see it.</summary>
    public static readonly RestingManners Called = new()
    {
        NearWork = Little, OnRoad = Little, InGap = Little, OnWay = Little, Cramped = Some, Unseen = Much,
    };

    /// <summary>Its rider has got off there and is still about: he looks for it where he left it, so it makes room by as few steps as it can.</summary>
    public static readonly RestingManners Left = new()
    {
        ForMoment = true, Berth = 2.1f,
        NearWork = Little, InGap = Some, OnWay = Some, Cramped = Some, Apart = Some, BelowTree = Some, OnRoad = Much, Unseen = Much,
    };

    /// <summary>It comes along or waits by itself: rather where nobody sees it than in anybody's way.</summary>
    public static readonly RestingManners Alone = new()
    {
        Cramped = Some, BelowTree = Some, Unseen = Some, InGap = Much, OnWay = Much, OnRoad = Most, NearWork = Most, InRoom = Most,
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
