using Engine;

public class LifeCycleTests
{
    [Fact]
    public void A_component_lives_in_a_fixed_order()
    {
        using var test = new TestWorld();
        var diary = new Diary();
        var one = test.Put(diary);
        test.Step(2, 0.02f);
        one.Active = false;
        one.Active = true;
        test.Step(1, 0.02f);
        one.Destroy();
        Assert.True(one.IsAlive());
        test.Step(1, 0.02f);
        Assert.False(one.IsAlive());
        Assert.False(diary.IsAlive());
        Assert.Equal("injected created enabled started fixed frame late fixed frame late disabled enabled fixed frame late fixed frame late disabled destroyed", diary.Text);
    }

    [Fact]
    public void An_error_in_one_component_does_not_keep_the_others_from_working()
    {
        using var test = new TestWorld();
        var diary = new Diary();
        test.Put(new Broken(), diary);
        test.Step(1, 0.01f);
        Assert.Contains("World/Lasting/Thing", Assert.Single(test.TakeErrors()));
        Assert.EndsWith("frame late", diary.Text);
    }

    private sealed class Broken : Component, IFrameStep
    {
        public void FrameStep(float seconds) => throw new InvalidOperationException("broken");
    }

    private sealed class Diary : Component, IFrameStep, IFixedStep, ILateStep
    {
        private readonly List<string> _lines = [];

        public string Text => string.Join(' ', _lines);

        [Inject]
        private void Construct() => _lines.Add("injected");

        protected override void OnCreated() => _lines.Add("created");
        protected override void OnEnabled() => _lines.Add("enabled");
        protected override void OnStarted() => _lines.Add("started");
        protected override void OnDisabled() => _lines.Add("disabled");
        protected override void OnDestroyed() => _lines.Add("destroyed");
        public void FrameStep(float seconds) => _lines.Add("frame");
        public void FixedStep(float seconds) => _lines.Add("fixed");
        public void LateStep(float seconds) => _lines.Add("late");
    }
}
