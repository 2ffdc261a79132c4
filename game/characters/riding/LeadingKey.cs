namespace GameCore.Gameplay.Riding;

/// <summary>Who holds two keys, and gets nowhere between them, goes on with the one that leads past what has stopped him.</summary>
internal sealed class LeadingKey(World world)
{
    private const float Patience = 0.35f; // seconds, in which she may find a way between them
    private const float Past = 3, Aside = 1.4f; // metres
    private const float Bay = 0.25f, Spent = 0.1f; // metres that it may take back from the other one, besides, unless it already has
    private const float Behind = 1, Farewell = 3; // metres: from there on both count again where they lead on, and then anyway

    private readonly Way _way = new();
    private Vector3? _key;
    private Vector3 _chosenAt;

    /// <summary>Where to ride instead, if one of them leads on, and he has not come for what is on a mark there.</summary>
    public Vector3? Lead(Vector3 here, in Steering steering, Snag snag, bool isOnMark)
    {
        if (!snag.IsSteady || !steering.HasTwoKeys || Vector3.Distance(here, _chosenAt) > Farewell) _key = null;
        if (!steering.HasTwoKeys) return null;
        if (Vector3.Distance(here, _chosenAt) > Behind && IsFree(steering.Ahead)) _key = null;
        var wide = steering with { BackFromOne = Widen(steering.BackFromOne), BackFromOther = Widen(steering.BackFromOther) };
        if (_key is { } key) return FindStep(here, wide, key) ?? Forget();
        if (snag.CaughtFor <= Patience || isOnMark) return null;
        if (IsFree(steering.Ahead)) return null; // she only turns, or others hold her
        _chosenAt = here;
        return Try(steering.One) ?? Try(steering.Other);

        bool IsFree(Vector3 way) => world.Space.Ways.IsStraight(here, here + way * Past);

        Vector3? Try(Vector3 one)
        {
            var step = FindStep(here, wide, one);
            if (step != null) _key = one;
            return step;
        }
    }

    private static float Widen(float back) => back > Spent ? back + Bay : back;

    private Vector3? Forget()
    {
        _key = null;
        return null;
    }

    private Vector3? FindStep(Vector3 here, in Steering steering, Vector3 key)
    {
        if (world.Space.Ways.IsStraight(here, here + key * Past)) return key;
        if (!world.Space.Ways.FindPast(here, steering with { Ahead = key }, Past, Aside, _way)) return null;
        return (_way.Corners[1] - here).WithY(0).Direction();
    }
}
