/*
 * Checks where an ArrowStand puts an on-screen arrow of 50 pixels, whose tip and way it works out
 * anew with each call of Find. A stand gets two predicates that tell whether a box is taken; the
 * tests vary what the second one counts besides the counters. It keeps its last tip and way
 * between calls, so a test feeds one stand a row of slightly moved goals and counts how often the
 * arrow jumps. Coordinates are window pixels with Y pointing down.
 */
using Content.Templates;

namespace Tests;

public sealed class ArrowTests
{
    /// <summary>
    /// Both in pixels: the length of the arrow, and the size of one metre on the screen that is
    /// handed over with the goal.
    /// </summary>
    private const float Length = 50, Metre = 35;

    /// <summary>Like those of the game: at the top left, down the right side, and at the lower right.</summary>
    private static bool IsCounter(Vector2 window, Rect box) =>
        Meet(box, new(20, 10, 215, 95)) || Meet(box, new(window.X - 55, 40, 43, 190)) || Meet(box, new(window.X - 160, window.Y - 70, 148, 60));

    [Theory]
    [InlineData(576, 432)]
    [InlineData(768, 432)]
    [InlineData(1008, 432)]
    public void The_arrow_stays_in_the_picture_and_off_the_counters_and_does_not_flicker_while_its_goal_trembles(float width, float height)
    {
        var window = new Vector2(width, height);
        for (var turn = 0; turn < 360; turn += 3)
        {
            // One stand serves a whole ray from the middle outwards, so it brings its last place
            // along to the next distance. Each direction starts with a new one.
            var stand = new ArrowStand(box => IsCounter(window, box), box => IsCounter(window, box));
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(turn));
            // The distance runs up to the full width, twice as far as the side edge, so the goal
            // also lies well outside the picture.
            for (var apart = 60f; apart < width; apart += 3)
            {
                var changes = 0;
                for (var tremble = 0; tremble < 8; tremble++)
                {
                    var (tip, way) = (stand.Tip, stand.Way);
                    // The goal trembles by 4 pixels, out on odd rounds and back on even ones.
                    var goal = window / 2 + new Vector2(sin, cos) * (apart + tremble % 2 * 4);
                    stand.Find(window, Length, new(goal, goal - Vector2.UnitY * 10, goal - Vector2.UnitY * 25, Metre, new(sin, cos), new(sin, cos)));
                    // A jump is a tip that moves more than 20 pixels or a way that turns by more
                    // than about 26 degrees. Two are allowed for each distance, since the arrow
                    // may have to move when the goal goes on.
                    if (Vector2.Distance(tip, stand.Tip) > 0.4f * Length || Vector2.Dot(way, stand.Way) < 0.9f) changes++;
                    // The tip may touch things near the goal, so the box that is checked lies
                    // around the middle of the arrow, half a length behind the tip.
                    var middle = stand.Tip - stand.Way * Length / 2;
                    Assert.False(IsCounter(window, Rect.Around(middle, Length / 2, Length / 2)), $"The arrow covers a counter for {goal}.");
                    Assert.True(new Rect(0, 0, width, height).Contains(middle), $"The arrow is out of the picture for {goal}.");
                }
                Assert.True(changes <= 2, $"The arrow flickers {changes} times, {apart} pixels from the middle at {turn} degrees.");
            }
        }
    }

    /// <summary>The camera follows each of his steps, so the goal lies now to the left of the picture's middle, now to the right.</summary>
    [Theory]
    [InlineData(0, -1)]
    [InlineData(1, 0)]
    [InlineData(-1, -1)]
    public void The_arrow_rests_where_it_is_while_the_rider_steps_to_and_fro_beside_its_goal(int right, int down)
    {
        var window = new Vector2(1008, 432);
        var rider = window / 2;
        // Only the second predicate also counts the box around the rider, 1.2 metres in size.
        var stand = new ArrowStand(box => IsCounter(window, box), box => IsCounter(window, box) || Meet(box, Rect.Around(rider, 1.2f * Metre, 1.2f * Metre)));
        var (changes, way, tip) = (0, default(Vector2), default(Vector2));
        for (var step = 0; step < 200; step++)
        {
            var (sin, cos) = MathF.SinCos(step / 15f);
            // The goal runs through a lying figure of eight, 42 pixels to either side and 21 up
            // and down. 200 steps of 1/15 make a little more than two rounds.
            var goal = rider - new Vector2(right, down) * 1.3f * Metre + new Vector2(sin, cos * sin) * 1.2f * Metre;
            stand.Find(window, Length, new(goal, goal - Vector2.UnitY * 10, goal - Vector2.UnitY * 25, Metre, Vector2.UnitY, Vector2.UnitY));
            // The tip is measured from the goal, so an arrow that moves along with its goal counts
            // as resting. The first step counts as a change because way starts at zero, which
            // leaves one real hop.
            if (stand.Way != way || Vector2.Distance(stand.Tip - goal, tip) > Length / 4) changes++;
            (way, tip) = (stand.Way, stand.Tip - goal);
        }
        Assert.True(changes <= 2, $"It hops {changes} times.");
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void The_arrow_never_points_against_the_way_over_a_fence_though_the_rider_has_the_better_side(int course)
    {
        var window = new Vector2(1008, 432);
        var goal = window / 2 - new Vector2(course * 10, 60);
        var taken = Rect.Around(goal, 120, 240);
        taken = taken with { X = goal.X - (course > 0 ? 120 : 0) }; // above it and on the side from which it is ridden over
        var stand = new ArrowStand(box => IsCounter(window, box), box => IsCounter(window, box) || Meet(box, taken));
        var (face, top) = (goal - Vector2.UnitY * 10, goal - Vector2.UnitY * 25);
        stand.Find(window, Length, new(goal, face, top, Metre, -Vector2.UnitY, -Vector2.UnitY, new(course, 0)));
        // An arrow straight up or down has an X of 0 and passes. Only one that leans against the
        // course fails.
        Assert.True(stand.Way.X * course >= 0, $"It points to {stand.Way}.");
    }

    /// <summary>Whoever stands beside some steps sees the line lead up them and go out of the picture behind a counter.</summary>
    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void An_arrow_that_has_no_room_where_the_line_ends_stands_on_the_line_and_points_along_it(int side)
    {
        var window = new Vector2(1008, 432);
        // The taken corner covers the exit of the line and leaves 116 pixels of its level stretch
        // free, from 504 to 388 or 620.
        var taken = new Rect(side < 0 ? 0 : 620, 0, 388, 200);
        var stand = new ArrowStand(box => Meet(box, taken), box => Meet(box, taken));
        var line = new SeenLine();
        var exit = new Vector2(side < 0 ? 0 : 1008, 60);
        for (var step = 0; step < 20; step++)
        {
            // The rider drifts 3 pixels a step away from the exit. The line must be laid anew
            // before Find, which reads it in place of a goal.
            var rider = window / 2 - new Vector2(side * 3 * step, 0);
            line.Lie(rider, new(504, 200), new(504, 60), exit);
            stand.Find(window, Length, new(null, default, default, 0, new(side, 0), Vector2.Normalize(exit - window / 2)), line);
            var middle = stand.Tip - stand.Way * Length / 2;
            // The level stretch lies at a Y of 60, so the arrow has to stand on it and clear of
            // the taken corner.
            Assert.True(MathF.Abs(middle.Y - 60) < 5 && !Meet(Rect.Around(middle, Length, Length), taken), $"It stands at {middle}.");
            Assert.True(stand.Way.X * side > 0.9f, $"It points to {stand.Way}.");
        }
    }

    /// <summary>
    /// Boxes that merely touch do not meet, since the overlap needs both a width and a height.
    /// </summary>
    private static bool Meet(Rect one, Rect other) => one.Overlap(other) is { Width: > 0, Height: > 0 };
}
