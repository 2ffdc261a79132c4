namespace GameCore.Gameplay.Riding;

/// <summary>To where a rider who has let the reins go wants to stand: straight on and ever slower, never round anything and never back.</summary>
internal sealed class LastMetres
{
    private const float There = 0.2f; // metres, in which it halts by itself
    private const float Patience = 0.1f; // seconds for which something may hold it up, all in all: it also rubs along what it cannot pass

    private Vector3 _goal, _way;
    private float _pace, _braking, _heldFor;

    public bool IsOn { get; private set; }

    /// <param name="here">Where it is.</param>
    /// <param name="goal">Where it is to stand.</param>
    /// <param name="pace">Metres a second until it slows down.</param>
    /// <param name="braking">How many of them it then loses in a second.</param>
    public void Begin(Vector3 here, Vector3 goal, float pace, float braking)
    {
        (_goal, _way, _pace, _braking, _heldFor, IsOn) = (goal, (goal - here).WithY(0).Direction(), pace, braking, 0, true);
    }

    public void End() => IsOn = false;

    public float PaceAt(Vector3 here) => MathF.Min(_pace, MathF.Sqrt(2 * _braking * MathF.Max(Left(here), 0)));

    /// <summary>The way to it, until it is there or something stops it.</summary>
    public Vector3? Next(Vector3 here, bool isStopped, float seconds)
    {
        if (!IsOn) return null;
        if (isStopped) _heldFor += seconds;
        IsOn = Left(here) > There && _heldFor < Patience;
        return IsOn ? (_goal - here).WithY(0).Direction() : null;
    }

    private float Left(Vector3 here) => Vector3.Dot(_goal - here, _way);
}
