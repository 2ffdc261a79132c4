/*
 * Checks that open question cards hold the game clock still, and that what is laid out on a canvas
 * keeps to its own part of a window with a covered edge.
 */
using static Engine.Tree;

public class DeviceTests
{
    [Fact]
    public void The_game_goes_on_at_its_old_speed_when_the_last_of_two_cards_is_gone()
    {
        using var ground = new GroundFloor();
        var outside = ground.Get<Outside>();
        var clock = ground.World.Clock;
        var template = new Template("Card", one => one.Add(new Card()));
        clock.Scale = 2;
        var (first, second) = (outside.Ask<Card>(template, _ => { }), outside.Ask<Card>(template, _ => { }));
        first.Close();
        ground.Test.Step();
        // One card is still open, so the clock stays at 0. Only the last close gives back the 2
        // that was set before the cards were asked for.
        Assert.Equal(0, clock.Scale);
        second.Close();
        ground.Test.Step();
        Assert.Equal(2, clock.Scale);
    }

    [Fact]
    public void A_screen_keeps_clear_of_a_notch()
    {
        using var test = new TestWorld();
        // Fractions of the window: with its height of 720, the clear part runs from 0.125 * 720 =
        // 90 to (0.125 + 0.75) * 720 = 630, and the strips above and below take the rest.
        test.World.Input.Uncovered = new(0, 0.125f, 1, 0.75f);
        var content = Box().Full();
        var top = Box();
        var middle = Box();
        var bottom = Box();
        test.World.Lasting.Add(Box(content).With(new SafeAreaLayout(), new Canvas()));
        test.World.Lasting.Add(Box(top, middle, bottom).With(new SafeAreaVisualizer(top.Rectangle, middle.Rectangle, bottom.Rectangle), new Canvas()));
        test.Step(2);
        Assert.Equal([(90, 630), (0, 90), (90, 630), (630, 720)], new[] { content, top, middle, bottom }.Select(Rows));

        static (int, int) Rows(SceneObject one) => ((int)MathF.Round(one.Rectangle.OnWindow.Y), (int)MathF.Round(one.Rectangle.OnWindow.Bottom));
    }

    private sealed class Card : Component, IQuestionCard
    {
        public event Action<bool>? OnEnded;

        public void Close() => OnEnded?.Invoke(true);
    }
}
