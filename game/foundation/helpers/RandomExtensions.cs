/// <summary>Chance as authors write it. Draw from the world's own source, so that a seed repeats a whole game.</summary>
internal static class RandomExtensions
{
    /// <summary>One of them, or nothing when there is none.</summary>
    public static T? GetRandom<T>(this IReadOnlyList<T> list, Random chance) => list.Count == 0 ? default : list[chance.Next(list.Count)];

    /// <summary>One of the others.</summary>
    public static T? GetRandom<T>(this IReadOnlyList<T> list, Random chance, T exclude)
    {
        var left = new List<T>(list);
        left.Remove(exclude);
        return left.GetRandom(chance);
    }

    /// <summary>One that none of those is equal to.</summary>
    public static T? GetRandom<T>(this IReadOnlyList<T> list, Random chance, IReadOnlyCollection<T> exclude) =>
        list.Where(one => !exclude.Contains(one)).ToList().GetRandom(chance);

    /// <summary>Of one of the others; -1 when there are none.</summary>
    public static int GetRandomIndexWithout<T>(this IReadOnlyList<T> list, Random chance, int exclusion = -1) =>
        list.Count == 0 || list.Count == 1 && exclusion == 0 ? -1 : chance.RandomRangeWithout(0, list.Count, exclusion);

    /// <summary>Between the two parts of an authored range.</summary>
    public static float GetRandom(this Vector2 range, Random chance) => range.X + (range.Y - range.X) * chance.NextSingle();

    /// <summary>From the first number up to the last one, which is never drawn: (1, 4) gives 1, 2 or 3.</summary>
    public static int GetRandom(this (int Min, int Max) range, Random chance) => chance.Next(range.Min, range.Max);

    /// <summary>Puts the list into a new order, each as likely as any other.</summary>
    public static IList<T> Shuffle<T>(this IList<T> list, Random chance)
    {
        for (var left = list.Count; left > 1; left--)
        {
            var other = chance.Next(left);
            (list[other], list[left - 1]) = (list[left - 1], list[other]);
        }
        return list;
    }

    extension(Random chance)
    {
        /// <summary>From the first number up to the second one, which is never drawn, and neither is the excluded one.</summary>
        public int RandomRangeWithout(int min, int max, int exclusion)
        {
            if (exclusion < min || exclusion >= max) return chance.Next(min, max);
            var drawn = chance.Next(min, max - 1);
            return drawn < exclusion ? drawn : drawn + 1;
        }

        public bool RandomBool(float probability = 0.5f) => chance.NextSingle() < probability;

        public int RandomSign(float probability = 0.5f) => chance.RandomBool(probability) ? 1 : -1;

        public Color RandomColor() => new(chance.NextSingle(), chance.NextSingle(), chance.NextSingle());
    }
}
