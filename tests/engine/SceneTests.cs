/// <summary>
/// Checks how one scene follows another: in what order things end and begin, how loads wait in
/// line, and what is left when one fails. Each Plan builds a scene with one Service and one Thing,
/// and all three write into a shared diary whose order is the result. Load hands back an object
/// that tells progress and failure, and the steps of the world carry the change out.
/// </summary>
public class SceneTests
{
    [Fact]
    public void The_old_scene_has_ended_before_anything_of_the_new_one_exists()
    {
        using var test = new TestWorld();
        var scenes = test.World.Scenes;
        var diary = new List<string>();
        scenes.Know(new Plan("Ranch", diary));
        scenes.Know(new Plan("Forest", diary));
        scenes.Loaded += scene => diary.Add($"{scene.Name} loaded");
        scenes.Unloaded += scene => diary.Add($"{scene.Name} unloaded");
        scenes.Load("Ranch");
        test.Step();
        scenes.Load("Forest");
        test.Step();
        // The whole list is compared. All of Ranch, down to its unloaded event, must stand before
        // the first word of Forest.
        Assert.Equal(
            ["Ranch built", "Ranch service made", "Ranch thing awake", "Ranch service started", "Ranch loaded",
             "Ranch service ended", "Ranch thing gone", "Ranch unloaded",
             "Forest built", "Forest service made", "Forest thing awake", "Forest service started", "Forest loaded"], diary);
    }

    [Fact]
    public void A_scene_waits_until_it_is_let_in_and_others_wait_for_it()
    {
        using var test = new TestWorld();
        var scenes = test.World.Scenes;
        foreach (var name in (string[])["Ranch", "Forest"]) scenes.Know(new Plan(name, []));
        var (first, second) = (scenes.Load("Ranch"), scenes.Load("Forest"));
        // Held back before any step, so the first scene can get ready but not enter.
        first.MayEnter = false;
        test.Step(5);
        // Ready but not let in counts as 0.9. The second has not begun, since it stands behind the
        // first.
        Assert.Equal((0.9f, 0f, null), (first.Progress, second.Progress, scenes.Current));
        first.MayEnter = true;
        test.Step();
        Assert.Equal((1f, "Ranch"), (first.Progress, scenes.Current!.Name));
        // The waiting scene gets its turn in the step after the first has entered.
        test.Step();
        Assert.Equal("Forest", scenes.Current!.Name);
    }

    [Fact]
    public void A_scene_that_cannot_be_prepared_leaves_the_old_one_in_play_and_one_that_breaks_leaves_nothing_behind()
    {
        using var test = new TestWorld();
        var scenes = test.World.Scenes;
        scenes.Know(new Plan("Ranch", []));
        scenes.Know(new Plan("Unreadable", []) { IsUnreadable = true });
        scenes.Know(new Plan("Broken", []) { IsBroken = true });
        scenes.Load("Ranch");
        var unreadable = scenes.Load("Unreadable");
        test.Step(2);
        // A load that failed is done as well. Prepare threw before the old scene was touched, so
        // Ranch is still there.
        Assert.Equal((true, "Ranch"), (unreadable.IsDone, scenes.Current?.Name));
        var broken = scenes.Load("Broken");
        test.Step();
        Assert.NotNull(broken.Failure);
        // Build runs after the old scene has ended, so when it throws there is neither an old
        // scene nor a new one.
        Assert.Null(scenes.Current);
        // The half-built root has to be gone too, along with the Thing already in it.
        Assert.Equal("Lasting", Assert.Single(test.World.Root.Children).Name);
        Assert.Equal(2, test.TakeErrors().Length);
        // Loading must still work after both failures.
        scenes.Load("Ranch");
        test.Step();
        Assert.Equal("Ranch", scenes.Current?.Name);
    }

    private sealed class Plan(string name, List<string> diary) : ScenePlan(name)
    {
        public bool IsUnreadable { get; init; }
        public bool IsBroken { get; init; }

        public override void Prepare()
        {
            if (IsUnreadable) throw new IOException("unreadable");
        }

        /// <summary>
        /// Binds the diary first, because both Service and Thing ask the container for it. The
        /// error for a broken plan comes last, when there is already something to clear away.
        /// </summary>
        public override void Build(Container container, SceneObject root)
        {
            diary.Add($"{Name} built");
            container.BindExisting(diary);
            // The name fills the string in the constructor, and the diary comes from the
            // container.
            container.Bind<Service>().With(Name).Starting();
            root.AddChild("Thing").Add(new Thing());
            if (IsBroken) throw new InvalidOperationException("broken");
        }
    }

    private sealed class Service : IInitializable, IDisposable
    {
        private readonly string _scene;
        private readonly List<string> _diary;

        public Service(string scene, List<string> diary)
        {
            _scene = scene;
            _diary = diary;
            diary.Add($"{scene} service made");
        }

        public void Initialize() => _diary.Add($"{_scene} service started");

        public void Dispose() => _diary.Add($"{_scene} service ended");
    }

    private sealed class Thing : Component
    {
        private List<string> _diary = null!;

        [Inject]
        private void Construct(List<string> diary) => _diary = diary;

        /// <summary>
        /// The parent is the root of the scene and bears its name. It must still be reachable when
        /// the thing is destroyed, as the word for that is made the same way.
        /// </summary>
        protected override void OnCreated() => _diary.Add($"{Object.Parent!.Name} thing awake");

        protected override void OnDestroyed() => _diary.Add($"{Object.Parent!.Name} thing gone");
    }
}
