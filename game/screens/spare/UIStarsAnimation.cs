/*
 * Builds one sequence that brings in the first stars of a list in turn, each moving and scaling at
 * once. StartAnimation puts the stars back to their start right away and returns the sequence, so
 * that the caller can add to it and has to stop an earlier one himself.
 */
namespace NewUI;

/// <summary>One star, and the way that it comes.</summary>
public sealed record StarsData(Rectangle Target, Vector2 StartLocalPosition, Vector2 EndLocalPosition)
{
    public Vector3 StartLocalScale { get; init; }
    public Vector3 EndLocalScale { get; init; } = Vector3.One;
}

public sealed class UIStarsAnimation(IReadOnlyList<StarsData> animationsData)
{
    public float Duration { get; init; } = 0.5f;
    public Curve MoveCurve { get; init; } = Curve.Line();
    public Curve ScaleCurve { get; init; } = Curve.Line();

    public int StarsCount => animationsData.Count;

    /// <summary>Takes all stars away, and brings the first ones back.</summary>
    public Sequence StartAnimation(Tweens tweens, int starsCount)
    {
        foreach (var star in animationsData)
        {
            star.Target.Object.Active = false;
            star.Target.Position = star.StartLocalPosition;
            star.Target.Object.LocalScale = star.StartLocalScale;
        }
        var sequence = tweens.Sequence();
        // A count of 0 gives an empty sequence. Join runs the scaling beside the move, so 2 stars
        // at 0.5 seconds take 1 second together.
        foreach (var star in animationsData.Take(starsCount))
        {
            sequence.Call(() => star.Target.Object.Active = true);
            sequence.Append(star.Target.PositionTo(star.EndLocalPosition, Duration).With(MoveCurve));
            sequence.Join(star.Target.Object.ScaleTo(star.EndLocalScale, Duration).With(ScaleCurve));
        }
        return sequence;
    }
}
