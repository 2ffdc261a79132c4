namespace Engine;

/// <summary>Children in one line, with gaps between them.</summary>
public abstract class LineLayout : Layout
{
    public float Gap { get; set { field = value; Change(); } }

    /// <summary>Gaps of their own for the first pairs of neighbours.</summary>
    public float[] Gaps { get; set { field = value; Change(); } } = [];

    private protected float GapAfter(int index) => index < Gaps.Length ? Gaps[index] : Gap;

    private protected float GapsBetween(int count)
    {
        var sum = 0f;
        for (var i = 0; i < count - 1; i++) sum += GapAfter(i);
        return sum;
    }
}
