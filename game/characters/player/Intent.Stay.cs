namespace GameCore.Gameplay;

// Whether he has come for what lies where he has stopped, or only looks about there, waits for a gap, reads or turns.
public sealed partial class Intent
{
    private const float Sent = 0.5f; // seconds

    /// <summary>Seconds that somebody stays who means what is there: if that is plain to see, and if it is not.</summary>
    public const float Plain = 1, Unsure = 1.8f;

    /// <summary>After so many seconds nobody stands at something by chance. Whoever waits for a better moment to answer him waits no longer.</summary>
    public const float Wondering = 2.6f;

    private double _sawAt; // something else than where he is

    /// <summary>For how many seconds he has rested on this spot, and nothing else has been looked at.</summary>
    public float Stayed(double from = 0) => Rested(Math.Max(from, _sawAt));

    /// <summary>He means what is there. That takes but a moment if it is plain to see, and else he has to stay.</summary>
    /// <param name="from">What he has done before that moment does not count.</param>
    public bool HasComeToStay(bool isPlain, double from = 0) => Stayed(from) >= (isPlain ? Plain : Unsure);

    /// <summary>For how many seconds he has to stand somewhere to be served: for ever until he has come to stay.</summary>
    public float Hesitation(bool isPlain, double from = 0) =>
        HasComeToStay(isPlain, from) ? isPlain ? Plain : Unsure : float.PositiveInfinity;

    /// <summary>The arrow shows him that mark.</summary>
    public bool IsSentTo(Vector3 mark) => Goal is { } goal && Vector3.Distance(goal.Position, mark) < NearMark.Inside;
}
