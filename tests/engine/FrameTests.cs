/// <summary>
/// Checks the order of work within a frame, the number of physics steps it holds and the moment at
/// which posted work runs. The components and callbacks write words into a shared diary while the
/// test world is stepped, and the diary is then compared.
/// </summary>
public class FrameTests
{
    [Fact]
    public void A_frame_goes_through_its_steps_in_a_fixed_order()
    {
        using var test = new TestWorld();
        var world = test.World;
        var diary = new List<string>();
        test.Put(new Worker(diary), new Plate(diary));
        test.Step();
        foreach (var phase in Enum.GetValues<Phase>()) world.Frame.On(phase, () => diary.Add(phase.ToString()));
        world.Frame.Post(() => diary.Add("posted"));
        world.Tweens.Call(0, () => diary.Add("tween"));
        world.Routines.Start(Waits());
        // Drops what the first step wrote, so that the comparison covers one frame only.
        diary.Clear();
        test.Step(1, 0.02f);
        Assert.Equal(
            "Input Movement fixed Overlaps posted Steps frame routine tween Particles Animation Screens late Cameras sight Layout Drawing end of frame End",
            string.Join(' ', diary));

        // The word after Wait.Frame lands behind the frame steps, the one after Wait.EndOfFrame
        // behind Drawing.
        IEnumerator<Wait> Waits()
        {
            yield return Wait.Frame;
            diary.Add("routine");
            yield return Wait.EndOfFrame;
            diary.Add("end of frame");
        }
    }

    [Theory]
    [InlineData(0.01f, 1, 0)]
    [InlineData(0.01f, 2, 1)]
    [InlineData(0.05f, 1, 2)]
    [InlineData(0.05f, 2, 5)]
    [InlineData(3f, 1, 5)] // never more than five in a frame
    public void Physics_runs_in_steps_of_its_own(float seconds, int frames, int steps)
    {
        // The rows fit steps of 0.02 seconds with the rest carried over: 0.05 gives 2, and twice
        // 0.05 gives 5 rather than 4.
        using var test = new TestWorld();
        var diary = new List<string>();
        test.Put(new Worker(diary));
        test.Step(frames, seconds);
        Assert.Equal(steps, diary.Count(word => word == "fixed"));
    }

    [Fact]
    public void Answers_never_come_inside_the_request()
    {
        using var test = new TestWorld();
        var answers = new List<int>();
        test.World.Frame.Post(() =>
        {
            answers.Add(1);
            // Posted from within a posted call, this one has to wait for the next step.
            test.World.Frame.Post(() => answers.Add(2));
        });
        Assert.Empty(answers);
        test.Step();
        Assert.Equal([1], answers);
        test.Step();
        Assert.Equal([1, 2], answers);
    }

    private sealed class Worker(List<string> diary) : Component, IFixedStep, IFrameStep, ILateStep
    {
        public void FixedStep(float seconds) => diary.Add("fixed");
        public void FrameStep(float seconds) => diary.Add("frame");
        public void LateStep(float seconds) => diary.Add("late");
    }

    /// <summary>
    /// Its method is also called LateStep, but ISightStep makes it run after Cameras.
    /// </summary>
    private sealed class Plate(List<string> diary) : Component, ISightStep
    {
        public void LateStep(float seconds) => diary.Add("sight");
    }
}
