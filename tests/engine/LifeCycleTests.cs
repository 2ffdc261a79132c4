/// <summary>
/// Checks the order in which a component's hooks run, and how scene objects are found, placed and
/// ended. The tests put a Diary on an object of a TestWorld, change the object, step the world and
/// compare the words that the Diary has gathered. Some hooks run inside the call that causes them
/// and others wait for a step, so where a test steps is part of what it checks. Broken and Button
/// stand beside the Diary to throw, or to switch off a tree while it is being worked on.
/// </summary>
public class LifeCycleTests
{
    /// <summary>
    /// What one step leaves in a diary on an active object. The first three words come while the
    /// object is added, the last two only with the step.
    /// </summary>
    private const string Awake = "injected created enabled started frame";

    /// <summary>What happens to an object, and what its component goes through.</summary>
    public static TheoryData<string, string, Action<TestWorld, SceneObject>> Lives => new()
    {
        { "lives and ends", $"{Awake} disabled destroyed", (test, one) => one.Destroy() },
        { "sleeps and wakes", $"{Awake} disabled enabled frame", (test, one) =>
        {
            // The step between the two switches gives the sleeping object a chance to work. No
            // frame may stand between disabled and enabled.
            one.Active = false;
            test.Step();
            one.Active = true;
        } },
        { "is switched by its own switch", $"{Awake} disabled enabled frame", (test, one) =>
        {
            // Only the component is switched here, not its object, yet the diary must read the
            // same as when the object sleeps.
            one.Get<Diary>().Enabled = false;
            test.Step();
            one.Get<Diary>().Enabled = true;
        } },
        { "sleeps with what is above it", $"{Awake} disabled enabled frame", (test, one) =>
        {
            one.Parent!.Active = false;
            test.Step();
            one.Parent!.Active = true;
        } },
        { "moves below something that sleeps, and ends there", $"{Awake} disabled destroyed", (test, one) =>
        {
            var asleep = test.World.Lasting.AddChild("Asleep");
            asleep.Active = false;
            one.SetParent(asleep);
            test.Step();
            // Its end adds destroyed alone, since disabled was already written when it came to lie
            // below a sleeping parent.
            asleep.Destroy();
        } },
    };

    [Theory, MemberData(nameof(Lives))]
    public void A_component_goes_through_its_life_in_order(string what, string expected, Action<TestWorld, SceneObject> live)
    {
        using var test = new TestWorld();
        var diary = new Diary();
        test.World.Lasting.AddChild("Above").Add(new SceneObject(what)).Add(diary);
        // This step brings started and frame, so each life begins with an object in full work.
        test.Step();
        live(test, diary.Object);
        // What waits for a step shows only now: destroyed after an end, or a new frame after
        // waking.
        test.Step();
        Assert.Equal(expected, diary.Text);
    }

    [Fact]
    public void What_was_never_active_can_be_found_and_asked_and_ends_without_a_word()
    {
        using var test = new TestWorld();
        var diary = new Diary();
        // It is switched off before it enters the world, so at no time is the diary active there.
        var asleep = new SceneObject("Asleep") { Active = false };
        asleep.Add(diary);
        test.World.Lasting.Add(asleep);
        Assert.Same(diary, test.World.Find<Diary>());
        asleep.Destroy();
        test.Step();
        // Injection happens even to a sleeper, but created does not, and without created there is
        // no destroyed either.
        Assert.Equal("injected", diary.Text);
        Assert.False(diary.IsAlive());
    }

    [Fact]
    public void Hooks_run_inside_the_call_and_see_their_neighbours_created()
    {
        using var test = new TestWorld();
        var button = new Button();
        var below = new Diary();
        var screen = new SceneObject("Screen");
        // The tree is put together outside the world, so that adding it at the end brings in
        // button and diary in one call.
        screen.Add(button);
        screen.AddChild("Below").Add(below);
        test.World.Lasting.Add(screen);
        Assert.Equal("injected created", button.Seen); // all are created before any is enabled
        button.Press();
        // No started stands between the two words, because no step has run since the tree was
        // added.
        Assert.EndsWith("enabled disabled", below.Text); // switched off at once, half-way through its own work
        Assert.True(screen.IsAlive()); // but gone only at the end of the frame
        test.Step();
        Assert.False(screen.IsAlive());
        Assert.EndsWith("disabled destroyed", below.Text);
    }

    [Fact]
    public void Searches_go_down_the_tree_and_leave_out_what_lies_in_a_pool()
    {
        using var test = new TestWorld();
        var parent = test.World.Lasting.AddChild("Pool");
        foreach (var name in (string[])["a", "b", "c"]) parent.AddChild(name).Add(new Diary());
        parent.Children[0].AddChild("a1").Add(new Diary());
        // Stored and inactive are different: the stored b is left out of a search of the world,
        // while the inactive c is still found.
        parent.Children[1].IsStored = true;
        parent.Children[2].Active = false;
        // The order counts too: a child such as a1 comes straight after its parent and before the
        // next sibling.
        Assert.Equal(["a", "a1", "c"], test.World.All<Diary>().Select(diary => diary.Object.Name));
        // A search that begins at the parent also reports the stored b.
        Assert.Equal(["a", "a1", "b", "c"], parent.All<Diary>().Select(diary => diary.Object.Name));
    }

    [Fact]
    public void An_object_keeps_its_place_in_the_world_or_below_its_parent()
    {
        using var test = new TestWorld();
        var cart = test.Put();
        cart.Place(new(5, 0, 0), Angles.Turn(0, 90, 0));
        cart.LocalScale = new(2);
        var hay = test.Put();
        hay.Position = new(5, 0, 4);
        hay.SetParent(cart);
        Near(new(5, 0, 4), hay.Position);
        // Hay lies 4 ahead of the cart in the world. Seen from a cart turned by 90 degrees that is
        // 4 to the left, and its scale of 2 halves it to -2.
        Near(new(-2, 0, 0), hay.LocalPosition);
        Assert.Equal(0, hay.Yaw, 0.01f);
        hay.SetParent(test.World.Lasting, keepPlace: false);
        // Without keepPlace the local numbers stay and the place in the world changes, so -2 is
        // now counted from Lasting.
        Near(new(-2, 0, 0), hay.Position);
        // The cart's parent below the cart would close a ring, so the call must refuse.
        Assert.Throws<InvalidOperationException>(() => cart.Parent!.SetParent(cart));

        static void Near(Vector3 expected, Vector3 found) => Assert.True(Vector3.Distance(expected, found) < 0.001f, $"{found} is not {expected}");
    }

    [Fact]
    public void An_error_in_one_component_does_not_keep_the_others_from_working()
    {
        using var test = new TestWorld();
        var diary = new Diary();
        // Broken is put in front of the diary, so the error comes up while the diary still has its
        // frame to do.
        test.Put(new Broken(), diary);
        test.Step();
        // The message has to name the path of the object, and one failing step may give one error
        // only.
        Assert.Contains("World/Lasting/Thing", Assert.Single(test.TakeErrors()));
        Assert.EndsWith("frame", diary.Text);
    }

    private sealed class Broken : Component, IFrameStep
    {
        public void FrameStep(float seconds) => throw new InvalidOperationException("broken");
    }

    private sealed class Button : Component
    {
        public string Seen { get; private set; } = "";

        /// <summary>
        /// Runs while the tree is being enabled and keeps what the child's diary says at that
        /// moment.
        /// </summary>
        protected override void OnEnabled() => Seen = Object.Children[0].Get<Diary>().Text;

        /// <summary>
        /// Destroy alone leaves the object alive until the end of the frame. Switching it off as
        /// well makes the hooks for disabled run before this method returns.
        /// </summary>
        public void Press()
        {
            Object.Destroy();
            Object.Active = false;
        }
    }

    private sealed class Diary : Component, IFrameStep
    {
        private readonly List<string> _lines = [];

        /// <summary>Steps that follow each other count as one.</summary>
        public string Text => string.Join(' ', _lines);

        public void FrameStep(float seconds)
        {
            // The last line can be read without a check because injected is written before any
            // step. A frame after enabled is a new word, a frame after a frame is not.
            if (_lines[^1] != "frame") _lines.Add("frame");
        }

        [Inject]
        private void Construct() => _lines.Add("injected");

        protected override void OnCreated() => _lines.Add("created");
        protected override void OnEnabled() => _lines.Add("enabled");
        protected override void OnStarted() => _lines.Add("started");
        protected override void OnDisabled() => _lines.Add("disabled");
        protected override void OnDestroyed() => _lines.Add("destroyed");
    }
}
