namespace Content.Tables;

/// <summary>Something is there once mission number <paramref name="After"/> is done, until number <paramref name="Until"/> is.</summary>
public readonly record struct During(int After, int Until)
{
    public static readonly During Always = new(0, int.MaxValue);

    /// <summary>Whether it is there while that mission runs.</summary>
    public bool Include(int mission) => mission > After && mission <= Until;

    /// <summary>Whether it is there now, by what is done, in whatever order.</summary>
    public bool IsNow(Predicate<int> isDone) => (After == 0 || isDone(After)) && (Until == int.MaxValue || !isDone(Until));
}
