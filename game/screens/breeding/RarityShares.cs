namespace GameCore.UI;

/// <summary>Turns the weights of a draw into what a bar shows of them.</summary>
internal static class RarityShares
{
    /// <summary>Whole numbers that add up to 100. What can happen at all is at least 1, and the likeliest makes up for that.</summary>
    public static int[] Percents(IReadOnlyList<float> weights)
    {
        var total = weights.Sum();
        int[] percents = [.. weights.Select(weight => Math.Max(1, (int)(weight * 100 / total)))];
        var likeliest = weights.Index().OrderBy(static one => one.Item).Last().Index;
        percents[likeliest] += 100 - percents.Sum();
        return percents;
    }

    /// <summary>Those that would be too narrow get the least width, and the others share the rest by their weights.</summary>
    public static float[] Widths(IReadOnlyList<float> weights, float room, float least)
    {
        var total = weights.Sum();
        var rest = room - least * weights.Count(IsNarrow);
        var restTotal = weights.Where(weight => !IsNarrow(weight)).Sum();
        return [.. weights.Select(weight => IsNarrow(weight) ? least : rest * weight / restTotal)];

        bool IsNarrow(float weight) => room * weight / total < least;
    }
}
