/// <summary>
/// Checks small helpers for text, chance and places, with fixed examples for the wording and seeded
/// draws for what depends on chance.
/// </summary>
public class HelperTests
{
    [Theory]
    [InlineData("00:00:05", "0:05")]
    [InlineData("01:00:02", "1:00:02")]
    [InlineData("2.03:00:00", "2:3:00:00")]
    public void Time_spans_grow_with_their_length(string span, string text) => Assert.Equal(text, TimeSpan.Parse(span).FormatedDateTime());

    [Fact]
    public void Nouns_follow_their_count()
    {
        string Form(int number) => number.DeclOfNum("one", "few", "many", "{1}");
        // The last digit decides, except just above ten: 21 and 101 take the first form, but 11
        // and 111 take the last.
        Assert.All([1, 21, 101], number => Assert.Equal("one", Form(number)));
        Assert.All([2, 4, 23, 104], number => Assert.Equal("few", Form(number)));
        Assert.All([0, 5, 11, 12, 20, 25, 111, 114], number => Assert.Equal("many", Form(number)));
    }

    [Fact]
    public void Chance_keeps_to_its_bounds()
    {
        var chance = new Random(1);
        // The upper bound 5 is left out, and so is the 2. In 2000 draws the four other numbers
        // each turn up.
        var drawn = Enumerable.Range(0, 2000).Select(_ => chance.RandomRangeWithout(0, 5, 2)).ToHashSet();
        Assert.Equal([0, 1, 3, 4], drawn.Order());
        // Both copies of "a" are excluded, so only "b" can come. Where nothing is left, as in the
        // next line, the answer is null.
        Assert.Equal("b", ((string[])["a", "a", "b"]).GetRandom(chance, ["a"]));
        Assert.Null(((string[])["a"]).GetRandom(chance, exclude: "a"));
        var places = Enumerable.Range(0, 2000).Select(_ => VectorHelper.RandomPositionInSphere(chance, Vector3.One, 3, 2) - Vector3.One).ToList();
        Assert.All(places, place => Assert.InRange(place.Length(), 1.999f, 3.001f));
        Assert.InRange((places.Aggregate((sum, place) => sum + place) / places.Count).Length(), 0, 0.2f); // to all sides alike
    }
}
