/// <summary>On a card that answers at once and shows nothing.</summary>
public sealed class GroundSheetTests
{
    private static readonly Vector2 Low = new(-9, -4), High = new(21, 15), Aside = new(400, 0);

    [Fact]
    public void Ground_is_painted_once_and_anew_only_where_it_has_changed()
    {
        var graphics = new Graphics(SilentGl.Open());
        var sheet = new GroundSheet(graphics, new(graphics));
        Assert.InRange(Paint(Low, High), 100, 400);
        Assert.Equal(0, Paint(Low + Vector2.One, High - Vector2.One));

        sheet.Forget(Vector2.Zero, Vector2.One);
        Assert.InRange(Paint(Low, High), 1, GroundSheet.MostAtOnce); // at once, with some of what lies beyond the picture
        Assert.Equal(0, Paint(Low, High));

        Assert.InRange(Paint(Low + Aside, High + Aside), 100, 400);
        Assert.InRange(Paint(Low, High), 100, 400); // what lay there had to make room

        var deep = High with { Y = 55 };
        Paint(Low, deep);
        Assert.InRange(Take(Low, deep), High.Y, Low.Y + 32); // the near part of what is more than it can hold
        sheet = new(graphics, new(graphics), isFar: true);
        Paint(Low, deep);
        Assert.Equal(float.PositiveInfinity, Take(Low, deep));

        float Take(Vector2 low, Vector2 high)
        {
            var (middle, size) = ((low + high) / 2, high - low);
            var fromAbove = Matrix4x4.CreateLookAtLeftHanded(new(middle.X, 50, middle.Y), new(middle.X, 0, middle.Y), Vector3.UnitZ);
            return sheet.Take(new(fromAbove * Matrix4x4.CreateOrthographicLeftHanded(size.X, size.Y, 1, 60)), low, high);
        }

        int Paint(Vector2 low, Vector2 high)
        {
            var painted = 0;
            do
            {
                Take(low, high);
                painted += sheet.Painted;
            }
            while (sheet.Painted > 0);
            return painted;
        }
    }
}
