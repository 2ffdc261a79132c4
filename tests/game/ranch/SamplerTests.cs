/// <summary>
/// Tests WeightedSampler: entries and then rules are read from short strings, 50,000 samples are
/// drawn with a fixed seed so that runs repeat, and their shares in percent are compared with the
/// expected ones.
/// </summary>
public class SamplerTests
{
    /// <summary>Entries are drawn by their own chances, one after the other from the smallest; a rule changes them for good.</summary>
    [Theory]
    [InlineData("a 20, b 30, c 50", "", "a 20, b 10, c 70")]
    [InlineData("a 5, b 3, c 2", "a = 0", "a 0, b 60, c 40")]
    [InlineData("a 10, b 10", "a % 50, a + 5", "a 73, b 27")] // 10 is 15 after the first rule, and then 27.5
    [InlineData("a 1, b 1, c 1", "a = 0, b = 0, c = 0", "a 0, b 0, c 100")]
    public void Chances_follow_weights_and_rules(string entries, string rules, string expected)
    {
        var sampler = new WeightedSampler<StringWeightedEntry>(new Random(1));
        foreach (var entry in entries.Split(", ")) sampler.Add(new(Named(entry[..1]), float.Parse(entry[2..])));
        // The 27.5 of the third row comes from the first rule counting again when the second is
        // added: 15 x 1.5 + 5.
        foreach (var rule in rules.Split(", ", StringSplitOptions.RemoveEmptyEntries))
            sampler.AddRule(new(Named(rule[..1]), float.Parse(rule[4..]), rule[2] switch
            {
                '=' => WeightGenerationRuleType.Set,
                '%' => WeightGenerationRuleType.Percent,
                _ => WeightGenerationRuleType.Constant,
            }));
        var drawn = Enumerable.Range(0, 50_000)
            .Select(_ => sampler.Sample().Value)
            .CountBy(name => name!)
            .ToDictionary(pair => pair.Key, pair => pair.Value / 500f);
        // The shares for 20, 30 and 50 fit one roll held against each chance in turn: below 20
        // gives a, below 30 gives b, which leaves it 10, and c takes the other 70. When all
        // weights are 0 the last entry is drawn.
        foreach (var chance in expected.Split(", "))
            Assert.Equal(float.Parse(chance[2..]), drawn.GetValueOrDefault(chance[..1]), 1.5f);

        static StringWeightedEntry Named(string name) => new() { Value = name };
    }
}
