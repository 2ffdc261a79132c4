/*
 * Builds small scenes, feeds them input and steps the world, then compares places, counts and
 * painted quads. Show hangs a scene under a canvas, while Click and Drag turn a gesture into
 * events with a step after each. The nested Button only counts what reaches it and hides the
 * engine's own, which is therefore written Engine.Button. Painted gives a brush fixed answers, so
 * that painting can be examined without real pictures or letters.
 */
using static Engine.Tree;

public class InterfaceTests
{
    private static readonly TextStyle Plain = new(40, Color.Black);

    [Fact]
    public void A_gleam_runs_there_and_back_and_holds_still_while_it_is_paused()
    {
        using var test = new TestWorld();
        // One run takes 1 second of delay, 2 up, 1 of rest at the top and 2 back. The rate is thus
        // 0 after one second and 0.5 after two. The pause adds nothing, and the next five seconds
        // give 1, 1, 0.5, 0 and 0.
        var gleam = new EffectTweener { Delay = 1, Duration = 2, Interval = 1, WrapMode = EffectWrap.PingPongOnce, PlayOnEnable = true };
        test.Put(gleam);
        Assert.Equal((0, 0.5f), (After(1), After(1)));
        gleam.Pause();
        Assert.Equal(0.5f, After(5));
        gleam.Play();
        Assert.Equal([1, 1, 0.5f, 0, 0], Enumerable.Repeat(1, 5).Select(After));

        float After(int seconds)
        {
            test.Run(seconds);
            return MathF.Round(gleam.Rate, 1);
        }
    }

    [Fact]
    public void A_row_shares_its_room_and_gives_way_to_longer_words()
    {
        using var test = new TestWorld();
        test.World.Input.Size = new(1920, 1080);
        SceneObject icon = Box().Size(60, 60), name = Label("Oats", Plain).Wide(), price = Label("5", Plain), row = Row(10, icon, name, price).Size(400, 80);
        Show(test, row.At(0, 0, 20, 30));
        test.Step();
        var iconBox = icon.Rectangle.OnWindow;
        var nameBox = name.Rectangle.OnWindow;
        var priceBox = price.Rectangle.OnWindow;
        // The row begins at 20, 30 and is 80 high, so an icon of 60 lies 10 further down, at 40.
        // Its right end is 20 + 400 = 420, where the price must end however long it grows.
        Assert.Equal((20f, 40f), (iconBox.X, iconBox.Y));
        Assert.Equal(iconBox.Right + 10, nameBox.X, 0.01f);
        Assert.Equal(420, priceBox.Right, 0.01f);
        var width = priceBox.Width;
        price.Find<Text>()!.Value = "5000";
        name.Rectangle.Position = new(0, 7); // moved by hand, it keeps its distance from the place in the row
        test.Step();
        Assert.True(price.Rectangle.OnWindow.Width > 2 * width);
        Assert.Equal(420, price.Rectangle.OnWindow.Right, 0.01f);
        // Positions count upwards and window coordinates downwards, so a shift of 7 makes Y
        // smaller by 7.
        Assert.Equal(nameBox.Y - 7, name.Rectangle.OnWindow.Y, 0.01f);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(2560, 1080)]
    [InlineData(1280, 960)]
    public void A_press_reaches_only_the_uppermost_thing(int width, int height)
    {
        using var test = new TestWorld();
        test.World.Input.Size = new(width, height);
        Button under = new(), over = new();
        var veil = Box(Box().Size(100, 60).At(1, 0).With(over)).Full().With(new Shield());
        Show(test, Box().Size(100, 60).At(1, 0).With(under));
        Show(test, veil, order: 5);
        test.Step();
        var point = over.Object.Rectangle.OnWindow.Middle;
        // The box is 100 wide and held at the right edge, so its middle lies about 50 from that
        // edge in windows of any of these shapes.
        Assert.InRange(point.X, width - 60, width);
        // Of three clicks at the same point, the first reaches the upper button. The second finds
        // that button off and is swallowed by the shield behind it. The third finds the whole veil
        // off and reaches the lower button, so each button counts one.
        Click(test, point);
        over.Object.Active = false;
        Click(test, point);
        veil.Active = false;
        Click(test, point);
        Assert.Equal((1, 1), (over.Clicks, under.Clicks));
    }

    /// <summary>The button sinks as soon as it is pressed, and with it the outer rim of it leaves the pointer.</summary>
    [Theory]
    [InlineData(0, 0, "", 1)]
    [InlineData(-98, 0, "", 1)]
    [InlineData(98, 0, "", 1)]
    [InlineData(0, -48, "", 1)]
    [InlineData(0, 48, "", 1)]
    [InlineData(98, 0, "carried off", 1)]
    [InlineData(98, 0, "covered", 0)]
    [InlineData(98, 0, "gone", 0)]
    [InlineData(98, 0, "left", 0)]
    public void A_press_counts_wherever_the_button_was_seen_as_it_began(float x, float y, string meanwhile, int clicks)
    {
        using var test = new TestWorld();
        test.World.Input.Size = new(1920, 1080);
        Button button = new();
        var one = Box().Size(200, 100).With(button);
        var veil = Box().Full().With(new Shield()).Off();
        Show(test, one);
        Show(test, veil, order: 5);
        test.Step();
        var point = one.Rectangle.OnWindow.Middle + new Vector2(x, y);
        test.World.Input.Feed(new(InputKind.PointerDown, point));
        test.Step();
        // Shrinks the half width from 100 to 90 and the half height from 50 to 45, so a pointer 98
        // to the side or 48 up or down is now outside. The press must still count, because it
        // began on the button.
        one.LocalScale = new(0.9f);
        if (meanwhile == "carried off") one.Rectangle.Position = new(-60, 0);
        if (meanwhile == "covered") veil.Active = true;
        if (meanwhile == "gone") one.Active = false;
        test.Step();
        // From 98 this goes to 106, which is beyond even the unshrunk edge at 100, so the click is
        // lost.
        test.World.Input.Feed(new(InputKind.PointerUp, meanwhile == "left" ? point + new Vector2(8, 0) : point));
        test.Step();
        Assert.Equal(clicks, button.Clicks);
    }

    [Fact]
    public void What_was_measured_while_it_was_switched_off_still_grows_with_what_comes_to_it()
    {
        using var test = new TestWorld();
        SceneObject guest = Box().Size(300, 40).Off(), room = Box(Box().Size(100, 40), guest), screen = Box(room).Size(500, 100);
        Show(test, screen);
        test.Step();
        screen.Active = false;
        // Measures the room while the guest is off and the screen is not shown. The 100 found here
        // must not stick once the guest of 300 is switched on.
        Assert.Equal(100, room.Rectangle.MeasureNow().X);
        guest.Active = screen.Active = true;
        test.Step();
        Assert.Equal(300, room.Rectangle.Size.X);
    }

    [Fact]
    public void A_drag_moves_the_list_and_spares_the_button()
    {
        using var test = new TestWorld();
        test.World.Input.Size = new(1920, 1080);
        Button button = new();
        var scroll = new Scroll();
        Show(test, Box(Column(0, Box().Size(300, 200).With(button), Box().Size(300, 900))).Size(300, 400).With(scroll, new Crop()));
        test.Step();
        var point = button.Object.Rectangle.OnWindow.Middle;
        // The pull goes up by 150, which moves the list down. The button hears the press and its
        // release, but the drag takes the click away from it.
        Drag(test, point, point - new Vector2(0, 150));
        Assert.Equal((0, 1, 1), (button.Clicks, button.Downs, button.Ups));
        Assert.InRange(scroll.At.Y, 140, 200);
        // The list may glide on after the release, but not beyond its end. The content is 200 +
        // 900 = 1100 high and the window 400, which leaves 700 to scroll.
        test.Run(3);
        Assert.InRange(scroll.At.Y, 150, 700);
        scroll.Share = Vector2.One;
        Assert.Equal(700, scroll.At.Y, 0.1f);
        test.World.Input.Feed(new(InputKind.PointerMoved, point));
        test.World.Input.Feed(new(InputKind.Wheel, point, Amount: 2));
        test.Step();
        // Two notches of the wheel take the list back from 700 by 240, which is 120 for each.
        Assert.Equal(460, scroll.At.Y, 0.1f);
    }

    [Fact]
    public void What_a_list_moves_into_its_window_is_whole_with_the_frame_around_it()
    {
        using var test = new TestWorld();
        var (scroll, card) = (new Scroll(), Box().Size(300, 100));
        Show(test, Box(Column(0, Box().Size(300, 350), card, Box().Size(300, 500))).Size(300, 400).With(scroll, new Crop()));
        test.Step();
        scroll.Show(card.Rectangle);
        // The card reaches from 350 to 450 in a window 400 high, so 50 would just show it. The 10
        // to 30 beyond that leave room for the frame around it.
        Assert.InRange(scroll.At.Y, 60, 80);
    }

    [Theory]
    [InlineData(20, 120, 0.4f)] // the knob is taken along
    [InlineData(20, 900, 1)]
    [InlineData(300, 300, 0.9f)] // it comes to a press beside it
    public void The_bar_of_a_list_moves_it_the_way_it_is_moved(float from, float to, float share)
    {
        // A knob in proportion to 400 of 1200 would be about 133 long with 267 left to travel.
        // Dragging it by 100 then gives about 0.375, and a press at 300 that centres it there
        // gives about 0.875, both within the tolerance.
        using var test = new TestWorld();
        test.World.Input.Size = new(1920, 1080);
        var scroll = new Scroll();
        var bar = new ScrollBar(scroll);
        var side = Box().Size(26, Rectangle.Fill).At(1, 0).With(bar);
        side.Rectangle.IsFree = true;
        Show(test, Box(Column(0, Box().Size(300, 1200)), side).Size(300, 400).With(scroll, new Crop()));
        test.Step();
        var top = new Vector2(side.Rectangle.OnWindow.Middle.X, side.Rectangle.OnWindow.Y);
        Drag(test, top + new Vector2(0, from), top + new Vector2(0, to));
        Assert.Equal(share, scroll.Share.Y, 0.03f);
    }

    [Theory]
    [InlineData(true, 600, 200, 350, 100)]
    [InlineData(true, 1400, 200, 0, 100)]
    [InlineData(false, 600, 200, 200, 0)]
    public void Small_content_lies_in_the_middle_of_its_scroll_and_a_list_begins_at_its_start(bool isMap, float width, float height, float left, float top)
    {
        using var test = new TestWorld();
        test.World.Input.Size = new(1920, 1080);
        var content = Box().Size(width, height);
        // The map window is 1300 wide, so content of 600 by 200 lies at (1300 - 600) / 2 = 350 and
        // (400 - 200) / 2 = 100. Content of 1400 is too wide to be centred and begins at 0. A list
        // is still centred across, at (1000 - 600) / 2 = 200, but begins at the top.
        var window = Box(content).Size(isMap ? 1300 : 1000, 400).With(new Scroll { MovesAcross = isMap, MovesDown = !isMap });
        Show(test, window);
        test.Step();
        var (inner, outer) = (content.Rectangle.OnWindow, window.Rectangle.OnWindow);
        Assert.Equal((left, top), (inner.X - outer.X, inner.Y - outer.Y));
    }

    [Fact]
    public void A_sliced_picture_keeps_its_corners_and_stretches_the_rest()
    {
        using var test = new TestWorld();
        var brush = new Brush(test.World.Interface, new Painted());
        // No canvas paints here, so the place and the opacity it would supply are set by hand.
        brush.Sight = brush.Sight with { Place = Matrix3x2.Identity, Opacity = 1 };
        new Image { Sprite = new("Frame", null, 100, 100) { Border = 25 }, IsSliced = true }.Paint(brush, new(0, 0, 400, 200));
        Assert.Equal(9, brush.Count);
        // A box holds its middle and its half size. With corners 25 wide, the centre piece spans
        // 25 to 375 and 25 to 175, which gives the middle 200, 100 and the halves 175, 75. The
        // source holds a corner and a full size, as shares of the picture.
        Assert.Equal((new Vector4(200, 100, 175, 75), new Vector4(0.25f, 0.25f, 0.5f, 0.5f)), (brush.Quads[4].Box, brush.Quads[4].Source));
        Assert.Equal((new Vector4(387.5f, 187.5f, 12.5f, 12.5f), new Vector4(0.75f, 0.75f, 0.25f, 0.25f)), (brush.Quads[8].Box, brush.Quads[8].Source));
    }

    [Theory]
    [InlineData("a<color=#FF0000>bc</color>d", "abcd", "wrrw")]
    [InlineData("<color=#FF0000>a\nb<color=#0000FFFF>c</color>d</color>", "a\nbcd", "rrbr")]
    [InlineData("</color><b>", "<b>", "www")]
    public void Authored_words_may_be_coloured_and_typed_ones_are_taken_literally(string tagged, string letters, string colors)
    {
        using var test = new TestWorld();
        var text = new Text { Style = new(30, Color.White), Lines = 2 };
        Show(test, Box().With(text));
        // Known tags colour the letters and vanish, a closing tag without an opening one vanishes
        // too, and an unknown tag such as <b> stays as text.
        text.SetTagged(tagged);
        Assert.Equal((letters, colors), (text.Value, Paint()));
        // Set this way, the same tags are plain letters, so each character but the line break
        // gives one white quad.
        text.Value = tagged;
        Assert.Equal(new string('w', tagged.Count(letter => letter != '\n')), Paint());

        string Paint()
        {
            var brush = new Brush(test.World.Interface, new Painted());
            brush.Sight = brush.Sight with { Place = Matrix3x2.Identity, Opacity = 1 };
            text.Measure(1000);
            text.Paint(brush, new(0, 0, 1000, 100));
            // Red is in the lowest byte of the packed colour, so 0xFF0000FF is opaque red and
            // 0xFFFF0000 opaque blue.
            return string.Concat(brush.Quads[..brush.Count].ToArray().Select(quad => quad.Top switch { 0xFF0000FF => 'r', 0xFFFF0000 => 'b', _ => 'w' }));
        }
    }

    /// <summary>A row of buttons a, b and c, of which b rests, over a list with d and far below it e. A capital is pressed.</summary>
    [Theory]
    [InlineData("Space", "")] // it only shows where one is
    [InlineData("Space Space", "a")]
    [InlineData("D D D D Enter", "c")]
    [InlineData("Right Right Down Space", "d")]
    [InlineData("D Down Down Enter", "e")] // which comes into sight
    [InlineData("Tab Tab Tab Tab Tab Tab Enter", "a")]
    [InlineData("Tab mouse Enter", "")]
    [InlineData("steer Tab D Enter", "")]
    [InlineData("steer Tab Tab Tab Enter", "c")]
    [InlineData("Right walk steer stand Space", "")] // what a lesson has put into the frame, until it let him go on
    [InlineData("Right steer Space", "")] // the same, and he has only touched the key
    public void Keys_reach_and_press_what_a_pointer_could(string story, string pressed)
    {
        using var test = new TestWorld();
        test.World.Input.Size = new(1920, 1080);
        var heard = "";
        // The gap of 700 puts e 800 below the top of a list only 200 high, so the list must scroll
        // before e can be seen.
        var list = Box(Column(700, Make("d"), Make("e"))).Size(900, 200).With(new Scroll(), new Crop());
        Show(test, Column(10, Row(10, Make("a"), Make("b"), Make("c")), list));
        test.Step();
        foreach (var act in story.Split(' '))
        {
            // Stays in force for the rest of the story, as nothing sets it back.
            if (act == "steer") test.World.Interface.Pointer.Frame.IsSteering = static () => true;
            else if (act == "walk") test.World.Input.Feed(new(InputKind.Stick, Vector2.UnitY));
            else if (act == "stand") test.World.Input.Feed(new(InputKind.Stick, default(Vector2)));
            else if (act == "mouse") test.World.Input.Feed(new(InputKind.PointerMoved, new(5, 5)));
            else
            {
                test.World.Input.Feed(new(InputKind.KeyDown, Key: Enum.Parse<Key>(act)));
                test.Step();
                test.World.Input.Feed(new(InputKind.KeyUp, Key: Enum.Parse<Key>(act)));
            }
            test.Run(0.5f);
        }
        Assert.Equal(pressed, heard);

        SceneObject Make(string name)
        {
            // Keys stop at the resting button as well: six tabs visit a, b, c, d, e and then a
            // again.
            var button = new Engine.Button { IsIdle = name == "b" };
            button.Clicked += () => heard += name;
            return Box().Size(200, 100).With(button);
        }
    }

    [Fact]
    public void The_frame_of_the_keys_leaves_a_badge_whole()
    {
        using var test = new TestWorld();
        test.World.Input.Size = new(1920, 1080);
        var badge = Box().Size(38, 38).At(1, 0, 11, -13).On(static (brush, box) => brush.Panel(box, 19, Color.White));
        Show(test, Box(Box().Size(60, 60), badge).Size(110, 110).With(new Engine.Button()));
        var frame = Content.Screens.KeyFrameLook.Template.Copy(test.Game, test.World.Lasting);
        test.Step();
        test.World.Input.Feed(new(InputKind.KeyDown, Key: Key.Tab));
        test.Step(2);
        var brush = new Brush(test.World.Interface, new Painted());
        frame.Rectangle.Paint(brush, frame.Get<Canvas>().Sight);
        // The last quad lies on top of the others. Its middle must be that of the badge, which
        // shows that the badge is painted after the frame and is not cut by it.
        var last = brush.Quads[^1].Box;
        Assert.Equal(badge.Rectangle.OnWindow.Middle, new(last.X, last.Y));
    }

    [Theory]
    [InlineData(0, 95, 0, 1)] // the plate at its upper edge
    [InlineData(-90, 0, -1, 0)]
    [InlineData(5, 5, 0, 0)]
    [InlineData(300, 0, 0, 0)] // there it comes to the finger
    public void A_press_on_the_edge_of_a_stick_pushes_it(float x, float up, float right, float forward)
    {
        using var test = new TestWorld();
        test.World.Input.Size = new(1920, 1080);
        var ring = Box().Size(210, 210).At(0.5f, 0.5f);
        var stick = new Joystick { Stick = ring.Rectangle };
        Show(test, Box(ring).Full().With(stick));
        test.Step();
        // The ring has a radius of 105. A press 95 or 90 from its middle already counts as a full
        // push, one 5 to each side as none. The sign of up is turned because window coordinates
        // grow downwards.
        test.World.Input.Feed(new(InputKind.PointerDown, ring.Rectangle.OnWindow.Middle + new Vector2(x, -up)));
        test.Step();
        Assert.Equal(new Vector2(right, forward), stick.Value);
    }

    /// <summary>
    /// Gives each scene a canvas of its own, so that the order decides which of two scenes lies on
    /// top.
    /// </summary>
    private static void Show(TestWorld test, SceneObject one, int order = 0) =>
        test.World.Lasting.Add(Box(one).With(new Canvas { Order = order, LeastWidth = 1280 }));

    /// <summary>
    /// A click is a drag without distance, so it also sends moves that stay on the point.
    /// </summary>
    private static void Click(TestWorld test, Vector2 point) => Drag(test, point, point);

    private static void Drag(TestWorld test, Vector2 from, Vector2 to)
    {
        test.World.Input.Feed(new(InputKind.PointerDown, from));
        test.Step();
        // Moves in four quarters. 0.25 adds up without rounding, so the last move lands exactly on
        // the end point.
        for (var share = 0.25f; share <= 1; share += 0.25f)
        {
            test.World.Input.Feed(new(InputKind.PointerMoved, Vector2.Lerp(from, to, share)));
            test.Step();
        }
        test.World.Input.Feed(new(InputKind.PointerUp, to));
        test.Step();
    }

    /// <summary>
    /// Counts presses and releases apart from clicks, so a test can tell a press that was taken
    /// away from one that never arrived.
    /// </summary>
    private sealed class Button : Component, IPress, IClick
    {
        public int Clicks, Downs, Ups;

        public void Click(PointerEvent pointer) => Clicks++;
        public void PointerDown(PointerEvent pointer) => Downs++;
        public void PointerUp(PointerEvent pointer) => Ups++;
    }

    private sealed class Painted : IGallery
    {
        /// <summary>
        /// Kept in a field because Letter returns a reference, which needs something lasting to
        /// point to.
        /// </summary>
        private readonly Letters.Letter _letter = new(Vector4.One, new(0, 0, 1, 1));

        public (bool IsIcon, int Number)? Place(Sprite sprite) => (false, 0);

        public int World(float blur, Rect hidden) => 0;

        public ref readonly Letters.Letter Letter(char character) => ref _letter;
    }
}
