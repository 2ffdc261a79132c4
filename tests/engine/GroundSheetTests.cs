/// <summary>On a card that answers at once and shows nothing.</summary>
public sealed class GroundSheetTests
{
    private static readonly Vector2 Low = new(-9, -4), High = new(21, 15), Aside = new(400, 0);

    [Fact]
    public void Ground_is_painted_once_and_anew_only_where_it_has_changed()
    {
        var graphics = new Graphics(SilentGl.Open());
        var sheet = new GroundSheet(graphics, new(graphics));
        Assert.InRange(Rounds(Low, High), 10, 60);
        Assert.Equal(0, Rounds(Low + Vector2.One, High - Vector2.One));

        sheet.Forget(Vector2.Zero, Vector2.One);
        Assert.Equal(1, Rounds(Low, High));
        Assert.Equal(0, Rounds(Low, High));

        Assert.InRange(Rounds(Low + Aside, High + Aside), 10, 60);
        Assert.InRange(Rounds(Low, High), 10, 60); // what lay there had to make room

        Assert.False(sheet.Take(Low, High, pixelsInMetre: 200)); // one would see that it is coarser
        Assert.False(sheet.Take(Low, High * 9, pixelsInMetre: 90)); // more than it can hold

        int Rounds(Vector2 low, Vector2 high)
        {
            for (var rounds = 0; rounds < 1000; rounds++)
                if (sheet.Take(low, high, pixelsInMetre: 90)) return rounds;
            return int.MaxValue;
        }
    }
}
