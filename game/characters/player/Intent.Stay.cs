namespace GameCore.Gameplay;

// Whether he has come for what lies where he has stopped, or only looks about there, waits for a gap, reads or turns.
public sealed partial class Intent
{
    private const float Sent = 0.5f; // seconds
    private const float Sidelong = 100; // degrees to each side

    /// <summary>Seconds that somebody stays who means what is there: if that is plain to see, and if it is not.</summary>
    public const float Plain = 1, Unsure = 1.8f;

    /// <summary>After so many seconds nobody stands at something by chance. Whoever waits for a better moment to answer him waits no longer.</summary>
    public const float Wondering = 2.6f;

    private double _sawAt; // something else than where he is

    /// <summary>The same as <see cref="Rested"/>, and nothing else has been looked at meanwhile.</summary>
    public float Stayed(double from = 0) => Rested(Math.Max(from, _sawAt));

    /// <summary>He has stood here for as long as who means what is there, whatever he has looked at.</summary>
    public bool HasLingered(double from) => Stood(from) > Unsure;

    /// <summary>The same, but so many times as long as anybody stands somewhere by chance.</summary>
    public bool HasWondered(double from, int times) => Stayed(from) > times * Wondering;

    /// <summary>He means what is there. That takes but a moment if it is plain to see, and else he has to stay.</summary>
    /// <param name="from">What he has done before that moment does not count.</param>
    public bool HasComeToStay(bool isPlain, double from = 0) => Stayed(from) >= (isPlain ? Plain : Unsure);

    /// <summary>The same for who has to stand somewhere for so many seconds: for ever until he has come to stay.</summary>
    public float Hesitation(bool isPlain, double from = 0) =>
        HasComeToStay(isPlain, from) ? isPlain ? Plain : Unsure : float.PositiveInfinity;

    /// <summary>
    /// The same on a mark where a screen opens or a scene begins. Nobody is asked there who only gets on or off his horse, finds himself there when the
    /// game begins, or looks at another screen; but who was sent there is asked at once.
    /// </summary>
    public float HesitationBeforeScreen(InteractableArea mark)
    {
        var spot = mark.Object.Position;
        if (!HasComeFor(mark)) return float.PositiveInfinity;
        if (IsSentTo(spot)) return 0;
        if (!HasComeHimself || SteeredAt < GotOffAt) return float.PositiveInfinity;
        return Hesitation(isPlain: Vector3.Distance(Here, spot) < NearMark.Covering || IsNoseAt(spot));
    }

    /// <summary>He has made his way to what he was sent to, and stops there: nobody has to wait and see whether he means it.</summary>
    /// <param name="from">What he has done before that moment does not count.</param>
    public bool HasComeAsSent(double from = 0) => Stayed(from) >= Sent && Goal is { } goal && HasHeadedFor(goal.Position, goal.Position);

    /// <summary>He was sent to a mark, or he stands right on it, and his horse does not turn its back to what is done from there.</summary>
    /// <param name="mark">Where one stands for it.</param>
    /// <param name="work">What one looks at then.</param>
    public bool IsPlainlyAt(Vector3 mark, Vector3 work) => IsSentTo(mark)
        || Vector3.Distance(Here, mark) < NearMark.Inside && (IsOnFoot || IsBefore(work));

    /// <summary>The arrow shows him that mark.</summary>
    public bool IsSentTo(Vector3 mark) => Goal is { } goal && Vector3.Distance(goal.Position, mark) < NearMark.Inside;

    /// <summary>His horse has stopped right before it, and sniffs at it.</summary>
    private bool IsNoseAt(Vector3 mark)
    {
        const float Straight = 25; // degrees to each side
        return !IsOnFoot && Vector3.Distance(Here, mark) < NearMark.HalfStep && IsFacing(Angles.YawOf(mark - Here), Straight);
    }

    private bool IsBefore(Vector3 work) =>
        MathF.Abs(Angles.Between(_player.CurrentMoveController!.Transform.Yaw, Angles.YawOf(work - Here))) < Sidelong;
}
