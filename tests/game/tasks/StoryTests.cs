/// <summary>The chain of missions.</summary>
public class StoryTests
{
    [Fact]
    public void The_camera_flies_to_what_comes_up_a_moment_after_its_mission()
    {
        // Collects the names of the camera members that the game calls.
        List<string> asked = [];
        TaskObjective hello = new InteractableAreaObjective { UniqueID = "hello", Scene = "Ranch", InteractableAreaID = "pony", UseCameraFocus = true };
        using var story = new StoryWorld([hello], bind: game =>
        {
            game.BindExisting(Silent.Of<IPlayer>());
            game.BindExisting(Silent.Of<ICameraController>(asked.Add));
            game.BindExisting(Silent.Of<IPathRendererQueue>());
            game.BindExisting(Silent.Of<IPointerRenderer>());
        });
        var pony = story.Economy.Put(new InteractableArea { UniqueID = "pony" });
        // The pony is switched off before the story starts, so the mission begins with nothing to
        // look at. The flight must wait until the pony is switched on.
        pony.Active = false;
        story.Loader.Initialize();
        story.Economy.Run(0.5f);
        Assert.DoesNotContain(nameof(ICameraController.FocusTarget), asked);
        pony.Active = true;
        story.Economy.Run(0.1f);
        Assert.Contains(nameof(ICameraController.FocusTarget), asked);
    }

    /// <summary>
    /// Builds new objectives on each access, so two worlds do not share them. Their numbers in the
    /// diary are 1 for coins, 2 for wood and 3 for planks.
    /// </summary>
    private static TaskObjective[] Gather =>
    [
        new CollectResourceObjective { UniqueID = "coins", Scene = "Ranch", Currency = EconomyWorld.Money, Amount = 50 },
        new CollectResourceObjective { UniqueID = "wood", Scene = "Ranch", Currency = EconomyWorld.Wood, Amount = 5 },
        new CollectResourceObjective { UniqueID = "planks", Scene = "Ranch", Currency = EconomyWorld.Plank, Amount = 2 },
    ];

    [Fact]
    public void Missions_follow_each_other_and_those_that_are_done_stay_done()
    {
        using var story = new StoryWorld(Gather);
        // Completion counts by the mission's own name: "wood" is skipped later although another
        // owner than "story" reported it.
        story.Missions.CompleteTask("somebody else", "wood");
        story.Loader.Initialize();
        Assert.Equal("told wood, mission 1", story.TakeDiary());
        // Wood does not concern mission 1, so it leaves no entry; the next look shows only the 30
        // coins.
        story.Gain(CurrencyType.Wood, 9);
        story.Gain(CurrencyType.Money, 30);
        story.Economy.Run(0.5f);
        Assert.Equal("30/50", story.TakeDiary());
        story.Gain(CurrencyType.Money, 30);
        // The first 30 makes 60 of 50, as progress in coins is not capped. The second arrives
        // during the celebration and must cause neither a "90/50" nor a second ending.
        story.Gain(CurrencyType.Money, 30); // nothing can hold up the celebration
        story.Economy.Run(0.5f);
        Assert.Equal("60/50, done, hidden, told coins, mission 3", story.TakeDiary());
        story.Gain(CurrencyType.Plank, 2);
        story.Economy.Run(0.5f);
        Assert.Equal("2/2, done, hidden, told planks", story.TakeDiary());
        Assert.Null(story.Loader.CurrentTask);
    }

    [Fact]
    public void A_kill_at_any_moment_takes_no_finished_mission_back()
    {
        // Each entry pairs the save as it stood after one frame with whether mission 1 must count
        // as done in it.
        List<(bool IsDone, Dictionary<string, byte[]> Stored)> moments = [];
        using (var story = new StoryWorld(Gather))
        {
            story.Loader.Initialize();
            for (var frame = 0; frame < 12; frame++)
            {
                // Two gains of 25 reach the 50 coins in frame 5. The save of that very frame must
                // already hold the completion, although the panel still has frames of animation to
                // go.
                if (frame is 2 or 5) story.Gain(CurrencyType.Money, 25);
                story.Economy.Step();
                moments.Add((frame >= 5, story.Economy.Saves.Stored));
            }
        }
        // Each of the 12 saves starts a new world, as if the game had been killed after that
        // frame. Frames 0 to 4 must resume at mission 1 and frames 5 to 11 at mission 2.
        foreach (var (isDone, stored) in moments)
        {
            using var story = new StoryWorld(Gather, stored);
            story.Loader.Initialize();
            Assert.Equal(isDone ? "mission 2" : "mission 1", story.TakeDiary());
        }
    }

    [Fact]
    public void A_mission_whose_celebration_ends_with_its_scene_is_told_once_and_starts_no_other()
    {
        using var story = new StoryWorld(Gather);
        var scenes = story.Economy.World.Scenes;
        // The scene is made known and loaded before the story starts, so that the mission runs
        // inside a scene that can be taken away from it.
        scenes.Know(new EmptyScene("Ranch"));
        scenes.Load("Ranch");
        story.Economy.Step();
        story.Loader.Initialize();
        story.Gain(CurrencyType.Money, 50);
        // No frame has passed since the gain, so the panel is still showing the progress when
        // scene and runner go. Hence the diary has no "done" and no "mission 2", but the
        // completion is still told.
        scenes.Dispose();
        story.Economy.Get<ITaskRunner>().Dispose();
        story.Economy.Run(1);
        Assert.Equal("mission 1, 50/50, told coins", story.TakeDiary());
    }

    [Fact]
    public void Another_mission_can_be_chosen_and_the_first_one_comes_again()
    {
        using var story = new StoryWorld(Gather);
        story.Loader.Initialize();
        // Index 2 is the planks mission. The coins mission is put away unfinished, so the diary
        // has "hidden" for it but no "told coins".
        story.Loader.ChangeTask(story.Loader.SequenceGroup.GetObjectives()[2]);
        story.Economy.Run(0.5f);
        Assert.Equal("mission 1, hidden, mission 3", story.TakeDiary());
        story.Gain(CurrencyType.Plank, 2);
        // The planks are already complete, so the change must not swallow their completion: it is
        // told before mission 2 appears.
        story.Loader.ChangeTask(story.Loader.SequenceGroup.GetObjectives()[1]); // in the middle of the celebration
        story.Economy.Run(0.5f);
        Assert.EndsWith("hidden, told planks, mission 2", story.TakeDiary());
        // Choosing a finished mission does not throw. It leaves one logged error, which the test
        // takes out.
        story.Loader.ChangeTask(story.Loader.SequenceGroup.GetObjectives()[2]);
        Assert.Contains("already completed", Assert.Single(story.Economy.TakeErrors()));
    }

    [Fact]
    public void A_mission_of_another_scene_leads_to_the_door()
    {
        using var story = new StoryWorld([new CollectResourceObjective { UniqueID = "wood", Scene = "Forest", Currency = EconomyWorld.Wood, Amount = 5 }]);
        // The order matters: a door that matches but is switched off comes first and a door to
        // elsewhere second, so taking simply the first one would fail.
        var (barred, garden, forest) = (Door("Forest"), Door("Garden"), Door("Forest"));
        barred.Object.Active = false;
        story.Loader.Initialize();
        var target = story.Loader.CurrentTask!.Target;
        Assert.Same(forest.Object, target.GetFocusTarget());
        // With no usable door to the Forest left, any other usable door will do, here the one to
        // the Garden.
        forest.SetActivityState(ActivityState.Inactive);
        Assert.Same(garden.Object, target.GetFocusTarget());
        garden.Object.Destroy();
        // All three doors are now out of use. The wood is gained outside the Forest, so it does
        // not count and progress stays 0.
        story.Gain(CurrencyType.Wood, 5);
        story.Economy.Run(0.5f);
        Assert.Equal((false, 0), (target.IsAvailable, target.Progress));

        LoadLevelInteractionBehavior Door(string scene)
        {
            var door = new LoadLevelInteractionBehavior { LoadScene = scene };
            story.Economy.Put(door);
            return door;
        }
    }

    [Fact]
    public void A_mission_with_a_price_shows_what_is_lacking_and_leads_there_once_it_can_be_paid()
    {
        var till = new SpendAreaData { UniqueID = "till", Resources = [new(EconomyWorld.Money, 20), new(EconomyWorld.Wood, 3)] };
        using var story = new StoryWorld([new SpendAreaObjective { UniqueID = "pay", Scene = "Ranch", SpendAreaDatas = [till] }]);
        story.Loader.Initialize();
        var target = story.Loader.CurrentTask!.Target;
        story.Gain(CurrencyType.Money, 15);
        // What is lacking is the price less what the wallet holds: 20 - 15 = 5 coins and 3 - 0 = 3
        // wood.
        Assert.Equal([5, 3], target.Resources!.Select(resource => (int)(float)resource.RemainCost));
        Assert.False(target.IsAvailable);
        // Payments already made lower the price as well: 20 - 10 paid - 15 held is -5, which is
        // shown as 0. With the wood also at 0 the mission becomes available.
        story.Economy.Spending.AddResource("till", CurrencyType.Money, 10);
        story.Gain(CurrencyType.Wood, 3);
        Assert.Equal([0, 0], target.Resources!.Select(resource => (int)(float)resource.RemainCost));
        Assert.True(target.IsAvailable);
        story.Economy.Spending.AddResource("till", CurrencyType.Money, 10);
        story.Economy.Spending.AddResource("till", CurrencyType.Wood, 3);
        // Once the price is paid in full there is no list of resources at all, rather than a list
        // of zeros.
        Assert.Equal((true, null), (target.IsCompleted, target.Resources));
    }

    [Fact]
    public void A_script_goes_on_after_the_last_step_that_was_done()
    {
        using var story = new StoryWorld([]);
        // The steps ask for 1, 2, 3 and 4 wood, measured against the total held and not against
        // what came in since the step began.
        CraftItemTask[] steps = [.. Enumerable.Range(1, 4).Select(wood => new CraftItemTask { CurrencyData = EconomyWorld.Wood, Count = wood })];
        var player = new TaskPlayer { UniqueID = "script", Tasks = [.. steps.Select((step, i) => new SavableTask($"step {i + 1}", step))] };
        story.Economy.Put([.. steps, player]);
        // Must come before Initialize, which reads how far the script has got.
        story.Missions.CompleteTask("script", "step 2"); // and with it whatever came before
        // Throws away what the line above caused, so the last look shows only what the player
        // itself tells.
        story.TakeDiary();
        player.Initialize();
        Assert.Equal([true, true, false, false], steps.Select(step => step.IsCompleted));
        // Two wood are fewer than the 3 that step 3 needs, so it stays current. Two more make 4,
        // which completes steps 3 and 4 together.
        story.Gain(CurrencyType.Wood, 2);
        Assert.Same(steps[2], player.CurrentTask);
        story.Gain(CurrencyType.Wood, 2);
        Assert.Equal("told step 3, told step 4", story.TakeDiary());
        Assert.True(player.IsCompleted);
    }

    /// <summary>
    /// The throw comes from building the objective itself, so a mission with Amount 0 never reaches
    /// a story.
    /// </summary>
    [Fact]
    public void A_mission_for_nothing_is_refused() =>
        Assert.Throws<ArgumentOutOfRangeException>(() => new FeedHorseObjective { UniqueID = "feed", FeedInteractableAreaID = "trough", Amount = 0 });

    [Fact]
    public void A_mission_that_was_done_at_its_start_stays_done_while_its_comic_is_read()
    {
        var comics = new SlowComics();
        var mission = new Standing { UniqueID = "zone", Scene = "Ranch", UseTutorial = true };
        // Copying a record copies its references, so the copy in the story keeps the Target that
        // the test changes later. The comic may be null because SlowComics does not look at it.
        mission = mission with { Tutorials = [new PlayComicTutorialScenario { UniqueID = "comic", Comic = null! }] };
        using var story = new StoryWorld([mission], bind: game =>
        {
            // Passing bind replaces the default hints, so they have to be bound here again.
            StoryWorld.BindSilentHints(game, Silent.Of<IPlayer>());
            game.BindExisting<IComicsService>(comics);
        });
        story.Loader.Initialize();
        story.Economy.Run(0.5f);
        Assert.Equal("mission 1", story.TakeDiary());

        // The order is the point of the test: the target falls back to 0 before the comic ends.
        // The later "1/1" proves that the completion at the start was remembered and not measured
        // again.
        mission.Target.Reached = 0;
        comics.Reading.SetResult(null);
        story.Economy.Run(0.5f);
        Assert.Equal("1/1, done, hidden, told zone", story.TakeDiary());
    }

    private sealed class SlowComics : IComicsService
    {
        /// <summary>
        /// Stays pending until the test sets a result, which holds the tutorial open for as long as
        /// needed.
        /// </summary>
        public TaskCompletionSource<ComicControllerHandle?> Reading { get; } = new();

        public void Initialize() { }

        public Task<ComicControllerHandle?> LoadComicAsync(ComicData comic) => Reading.Task;
    }

    /// <summary>Done for as long as the rider stands there.</summary>
    private sealed record Standing : TaskObjective
    {
        public StandingTarget Target { get; } = new();

        /// <summary>
        /// Hands out the same target on every call, so the test can change Reached while the story
        /// is using it.
        /// </summary>
        public override ITaskTarget CreateTarget(TaskTargetFactory factory) => Target;
    }

    private sealed class StandingTarget : TaskTargetBase
    {
        public int Reached { get; set; } = 1;
        public override int MaxProgress => 1;
        /// <summary>
        /// Read afresh from Reached on each access, so progress can also go down, unlike that of a
        /// mission that counts events.
        /// </summary>
        public override int Progress => Reached;
        public override bool IsCurrentContext => true;

        protected override void Start() { }
        protected override void Stop() { }
        protected override SceneObject? GetFocusTransform() => null;
    }
}
