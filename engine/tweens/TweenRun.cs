using System.Numerics;

namespace Engine;

/// <summary>The state of one tween. Used again for one of its kind when it has ended, so that its lists have the size for that.</summary>
internal sealed class TweenRun(Tweens home, TweenKind kind)
{
    private const int UsualParts = 48, UsualPoints = 8;

    public readonly Tweens Home = home;
    public readonly TweenKind Kind = kind;
    public int Turn;

    // What it changes. Fetch and Play know the types behind Target, Read and Write.
    public object? Target;
    public object? Read, Write;
    public Func<TweenRun, Vector4>? Fetch;
    public Action<TweenRun, float>? Play;
    public Vector4 Start, End;
    public Vector4 Extra; // whatever else its Play has to know
    public readonly List<Vector3> Points = new(kind == TweenKind.Path ? UsualPoints : 0); // as they were given
    public readonly List<Vector3> Path = new(kind == TweenKind.Path ? Paths.EvenCount(UsualPoints) : 0); // at even distances

    public double Length, Delay, Position;
    public int Loops = 1;
    public LoopType LoopType;
    public bool IsRelative, IsRealTime, IsFixed, HasStart, IsUnderWay, HasEnded;
    public Ease Ease;
    public Curve? Curve;
    public SceneObject? Owner;
    public Action? Started, Stepped, Stopped;
    public readonly List<Callback> Completed = new(2);

    // As a part of a sequence, and as one.
    public TweenRun? Sequence;
    public double At;
    public readonly List<TweenRun> Parts = new(kind == TweenKind.Sequence ? UsualParts : 0);
    public int Loop;
    public float Reached, Carried; // shares of its way: where it is, and where its earlier rounds have brought it

    /// <summary>The target of the tweens that move an object.</summary>
    public SceneObject Moved => (SceneObject)Target!;

    public bool IsSequence => Kind == TweenKind.Sequence;

    /// <summary>Inside a sequence an endless tween counts one loop.</summary>
    public double Total => Loops >= 0 ? Length * Loops : Sequence != null ? Length : double.PositiveInfinity;

    public void StartFrom(Vector4 value)
    {
        Start = value;
        HasStart = true;
        Play?.Invoke(this, 0);
    }

    /// <summary>The value at an eased share of the way.</summary>
    public Vector4 Value(float share) => Start + (IsRelative ? End : End - Start) * share;

    public bool GoesBackIn(int loop) => LoopType == LoopType.Yoyo && loop % 2 == 1;

    public float Eased(float share) => Curve?.AtShare(share) ?? Ease.At(share);

    public void Clear()
    {
        Turn++;
        Target = Read = Write = null;
        Fetch = null;
        Play = null;
        Start = End = Extra = default;
        Length = Delay = Position = At = 0;
        Loops = 1;
        LoopType = default;
        Loop = 0;
        IsRelative = IsRealTime = IsFixed = HasStart = IsUnderWay = HasEnded = false;
        Ease = Ease.OutQuad;
        Curve = null;
        Owner = null;
        Sequence = null;
        Started = Stepped = Stopped = null;
        Reached = Carried = 0;
        Parts.Clear();
        Completed.Clear();
    }
}
