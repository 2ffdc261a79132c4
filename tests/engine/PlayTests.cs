/// <summary>
/// Checks the small language of plays: mistakes are found while the text is read, and lines are
/// carried out by stepping through what Run returns. The tests drive that enumerator themselves and
/// step the world once for each move, so the play's waiting shows on the world's clock. Stage gives
/// the play a world without a real game around it, and Explain turns an error into the message with
/// its line.
/// </summary>
public class PlayTests
{
    /// <summary>
    /// A text and the line and message it must give. Lines are counted with comments and empty
    /// ones, so the third text fails at 3, and a repeat that is not closed is reported where it
    /// begins.
    /// </summary>
    public static TheoryData<string, string> Mistakes => new()
    {
        { "wait", "1: expected seconds, found the end of the line" },
        { "wait 1 2", "1: expected the end of the line, found \"2\"" },
        { "# a comment\n\nwait soon", "3: expected seconds, found \"soon\"" },
        { "expect scene Yard", "1: expected a comparison (= != < <= > >= contains), found none" },
        { "until scene = Yard", "1: expected \"within\" and seconds at the end, found \"until scene = Yard\"" },
        { "key Home2", "1: expected a key such as Escape, W or Digit1, found \"Home2\"" },
        { "type \"Mary", "1: expected a closing quote, found the end of the line" },
        { "repeat 2\n  wait 1", "1: expected an end, found the end of the file" },
        { "wait 1\nend", "2: expected a line of play, found an end without a beginning" },
        { "do dance", "1: expected a chain that stands above, found \"dance\"" },
        { "wait 1\nkill\nexpect errors = 0", "2: expected kill as the last line, since nothing is played after it, found more to play" },
        { "repeat 2\n  kill\nend", "2: expected kill as the last line" },
        { "outside videos=maybe", "1: expected words like videos=yes (ask, yes, no, none), found \"videos=maybe\"" },
    };

    [Theory, MemberData(nameof(Mistakes))]
    public void A_mistake_is_found_before_anything_is_played(string text, string message)
    {
        // The constructor alone must throw. Nothing calls Run here.
        var error = Assert.Throws<PlayException>(() => new Play("test.play", new StringReader(text), new PlayWords()));
        // Only the beginning is compared, so a message may go on after the expected words.
        Assert.StartsWith($"test.play:{message}", error.Message);
    }

    [Fact]
    public void A_play_waits_repeats_and_tells_what_it_found()
    {
        using var test = new TestWorld();
        var stage = new Stage(test.World);
        var play = new Play("test.play", new StringReader("""
            chain rest
              wait 0.5
              stick 1 0 for 0.25
            end
            repeat 2
              do rest
            end
            expect errors = 0
            expect count Bulk >= 1
            """), new PlayWords());
        // Nothing is stepped by the play itself: each MoveNext carries it on to its next wait, and
        // the loop below then lets a frame of 0.125 seconds pass.
        var steps = play.Run(stage).GetEnumerator();
        var error = Assert.Throws<PlayException>(() =>
        {
            while (steps.MoveNext()) test.Step(1, 0.125f);
        });
        // One rest takes 0.5 and 0.25 seconds, two take 1.5, and two further frames of 0.125 make
        // 1.75.
        Assert.Equal(1.75, test.World.Clock.RealTime, 0.01); // and a frame for each time that the stick comes back
        Assert.Contains("test.play:9: expected count Bulk >= 1, found 0", play.Explain(error, stage));
    }

    /// <summary>
    /// Each of these would hold if an unknown name simply counted as zero or nothing, so the name
    /// itself has to raise the error.
    /// </summary>
    [Theory]
    [InlineData("expect count Bolk = 0", "There is no component Bolk.")]
    [InlineData("expect of Lasting.Colour = nothing", "World/Lasting has no property Colour.")]
    [InlineData("expect of Nobody.Name != Mary", "found nothing")]
    public void No_line_holds_merely_because_a_name_is_wrong(string line, string told)
    {
        using var test = new TestWorld();
        var stage = new Stage(test.World);
        var play = new Play("test.play", new StringReader(line), new PlayWords());
        // One move is enough for a single line. The kind of exception is left open, as only the
        // explained text matters.
        var error = Assert.ThrowsAny<Exception>(() => play.Run(stage).GetEnumerator().MoveNext());
        Assert.Contains(told, play.Explain(error, stage));
    }

    /// <summary>
    /// The least that these plays need. What would reach out of the world throws, so a play that
    /// strays there fails its test.
    /// </summary>
    private sealed class Stage(World world) : IPlayStage
    {
        public World World => world;
        public Host Host { get; } = new() { DataFolder = "" };
        /// <summary>
        /// Follows the world's own clock, so played time moves only when a test steps.
        /// </summary>
        public TimeSpan Played => TimeSpan.FromSeconds(world.Clock.RealTime);
        public double FrameTime => 0;

        public void Restart() => throw new NotSupportedException();

        public void Kill() => throw new NotSupportedException();

        public void SavePicture(string file) => throw new NotSupportedException();

        public void Print(string text) => throw new NotSupportedException();
    }
}
