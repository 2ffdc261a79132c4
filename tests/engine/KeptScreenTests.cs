/// <summary>On a card that answers at once and shows nothing.</summary>
public sealed class KeptScreenTests
{
    private static readonly Vector2 Size = new(1280, 720);

    [Fact]
    public void What_stays_the_same_is_kept_until_it_changes()
    {
        var graphics = new Graphics(SilentGl.Open());
        var screen = new KeptScreen(graphics);
        var plain = new Quad { Axes = new(1, 0, 0, 1), Clip = new(0, 0, Size.X, Size.Y) };
        var quads = Enumerable.Range(0, 40).Select(i => plain with { Box = new(20 * i, 100, 8, 8) }).ToList();
        // Kept reads as a range, from the first kept quad up to the end. A single showing keeps
        // nothing yet, since the quads must first prove to stay the same.
        Assert.Equal((0, 0), Show());
        Assert.Equal((0, 40), Show(times: 6));

        // Quad 2 differs each time, so only those from 3 up to 40 are kept.
        Assert.Equal((3, 40), Show(times: 9, movesAt: 2)); // as the stick does while one rides
        // A quad put in front shifts the rest by one, and the kept range moves along to 4 and 41
        // without being built anew.
        quads.Insert(0, default);
        Assert.Equal((4, 41), Show());

        // This quad lies within the kept range, so all of it is given up and has to settle again.
        Move(30);
        Assert.Equal((0, 0), Show());
        Assert.Equal((0, 41), Show(times: 6));

        quads[15] = plain with { Shape = new(0, 0, 0, (int)QuadKind.Picture) };
        Assert.Equal((0, 41), Show(times: 7));
        // Quad 15 is a picture, and renewing texture 5 each time leaves only what follows it, from
        // 16 on.
        Assert.Equal((16, 41), Show(times: 7, renews: 5)); // a horse that moves in its picture
        Assert.Equal((0, 41), Show(times: 7, renews: 6)); // another one, which is not shown here

        (int, int) Show(int times = 1, int? movesAt = null, uint? renews = null)
        {
            for (var i = 0; i < times; i++)
            {
                if (movesAt is { } moving) Move(moving);
                if (renews is { } texture) graphics.Adopt(new(1, 1), new(graphics, texture, Graphics.DeleteTexture));
                if (screen.Follow([.. quads], [5], Size) is { } calm) screen.Begin(calm);
            }
            return screen.Kept;
        }

        void Move(int which) => quads[which] = quads[which] with { Box = quads[which].Box + Vector4.UnitY };
    }
}
