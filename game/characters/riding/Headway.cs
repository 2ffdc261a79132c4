namespace GameCore.Gameplay.Riding;

/// <summary>How far a horse has got where the reins point. Help may take it back from there by next to nothing, be it from one key of two.</summary>
internal sealed class Headway
{
    private const float MostLost = 0.3f, ALittle = 0.05f; // metres, in all and at once
    private const float RoundPost = 0.6f; // metres from one of two keys: half a step aside is that already
    private const float RoundTree = 0.9f, Patience = 0.35f; // metres for who has been held there for so many seconds: mostly it gets on without
    private const float Held = 0.38f; // of a stick between two keys: it means both
    private const float Foresight = 0.12f; // seconds in which it runs on before it turns

    private Vector2 _furthest;
    private float _most;

    /// <summary>The reins point elsewhere from now on.</summary>
    public void Forget() => (_furthest, _most) = (new(float.NegativeInfinity), RoundPost);

    /// <param name="here">Where it is.</param>
    /// <param name="velocity">What it makes.</param>
    /// <param name="wanted">Where the reins point; 1 long.</param>
    /// <param name="yaw">Degrees to which the key for "up" points.</param>
    /// <param name="heldFor">Seconds for which it has got no further.</param>
    public Steering Note(Vector3 here, Vector3 velocity, Vector3 wanted, float yaw, float heldFor)
    {
        if (heldFor > Patience) _most = RoundTree;
        var up = Angles.Along(yaw);
        var right = Vector3.Cross(Vector3.UnitY, up);
        var (ahead, aside) = (Vector3.Dot(wanted, up), Vector3.Dot(wanted, right));
        var isBetween = MathF.Min(MathF.Abs(ahead), MathF.Abs(aside)) > Held;
        var (one, other) = isBetween ? (up * MathF.Sign(ahead), right * MathF.Sign(aside)) : (wanted, wanted);
        var made = new Vector2(Vector3.Dot(here, one), Vector3.Dot(here, other));
        _furthest = Vector2.Max(_furthest, made);
        made += Vector2.Min(default, new Vector2(Vector3.Dot(velocity, one), Vector3.Dot(velocity, other)) * Foresight);
        var back = Vector2.Max(new(ALittle), new Vector2(isBetween ? _most : MostLost) - (_furthest - made));
        return new(wanted, one, other, back.X, back.Y);
    }
}
