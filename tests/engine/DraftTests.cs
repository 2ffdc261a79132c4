/*
 * Checks when the renderer shows a picture late, drops it or does not draw the world at all. The
 * constructor sets up a world with a camera and a renderer on a silent card; each test then
 * changes something, calls Show to move the world and the renderer on by a frame, and looks at the
 * outcome.
 */
using static Engine.Tree;

/// <summary>As where the processor draws, on a card that answers at once: a picture is begun in one frame and shown in the next.</summary>
public sealed class DraftTests : IDisposable
{
    private readonly TestWorld _test = new();
    private readonly Graphics _graphics = new(SilentGl.Open(isProcessor: true), static () => new(static () => { }, static () => { }));
    private readonly Renderer _renderer;

    public DraftTests()
    {
        _test.Put(new Camera()).Place(new(0, 10, -10), Angles.Look(new(0, -1, 1)));
        _test.World.Input.Size = new(1280, 720);
        _renderer = new(_graphics);
        _renderer.Show(_test.World);
    }

    public void Dispose() => _test.Dispose();

    [Fact]
    public void A_window_of_another_size_never_shows_a_picture_of_the_old_one()
    {
        for (var i = 0; i < 12; i++)
        {
            // The size grows in every fourth frame, and the picture shown in that same frame must
            // already have it.
            if (i % 4 == 3) _test.World.Input.Size += Vector2.One;
            Show();
            Assert.Equal(_test.World.Input.Size, _graphics.Shown.Sheet.Size);
        }
    }

    [Fact]
    public void What_goes_wrong_beside_the_main_thread_costs_one_picture()
    {
        Show(times: 3);
        Assert.Equal(HasStrips, _graphics.Shown.IsLate);
        Vertex[] corners = [new() { Skin = 0xFF00FF }, new() { Position = Vector3.UnitX }, new() { Position = Vector3.UnitY }]; // a bone that nobody has
        var broken = _test.Put(OneBone.Doing("Wave"), new FigureView(new(corners, [0, 1, 2])));
        Show();
        Assert.Equal(HasStrips ? 1 : 0, _test.TakeErrors().Length);

        broken.Active = false;
        Show();
        // The frame before failed and left no picture behind, so this one cannot be late. The next
        // is again.
        Assert.False(_graphics.Shown.IsLate); // there is none to finish
        Show();
        Assert.Equal(HasStrips, _graphics.Shown.IsLate);
    }

    [Fact]
    public void Behind_a_screen_that_hides_it_the_world_is_drawn_no_more_until_it_comes_back_into_sight()
    {
        var canvases = new CanvasRenderer(_graphics);
        canvases.Show(_test.World);
        var veil = new Group { Opacity = 0.9f };
        _test.World.Lasting.Add(Box(Box().Full().On(static (brush, box) => brush.World(box, 3, Color.White)).With(veil)).With(new Canvas()));
        Assert.True(IsDrawn());
        // From here the veil hides everything. One more frame is drawn, then none until the size
        // changes, which again costs just one.
        veil.Opacity = 1;
        Assert.True(IsDrawn()); // it is kept to be shown from now on
        Assert.False(IsDrawn());
        _test.World.Input.Size += Vector2.One;
        Assert.True(IsDrawn());
        Assert.False(IsDrawn());
        veil.Opacity = 0.9f;
        Assert.True(IsDrawn()); // in the very same frame
        veil.Object.Active = false;
        Assert.True(IsDrawn());

        bool IsDrawn()
        {
            Show();
            return !_test.World.Views.IsCovered;
        }
    }

    /// <summary>
    /// With fewer than four processors the tests expect no late picture and no error, so the
    /// outcome depends on the machine.
    /// </summary>
    private static bool HasStrips => Environment.ProcessorCount >= 4;

    private void Show(int times = 1)
    {
        for (; times > 0; times--)
        {
            _test.Step();
            _renderer.GoOn();
        }
    }
}
