/// <summary>
/// Checks how the levels service and the scene loader move the game from one scene to another. Each
/// test builds a ground with the empty scenes Ranch and Forest, asks for a change and then runs the
/// world, since a load needs frames to finish. Handlers on the loader, the messages and the world's
/// scenes write what happens into a list, and the order of that list is what is compared. The other
/// tests look at what stays as it was: the saved record after a refused request, the cover after a
/// failed load, and the number of live objects after many changes.
/// </summary>
public class LevelTests
{
    [Fact]
    public void A_change_of_scene_is_told_step_by_step_and_the_next_one_waits_as_a_whole()
    {
        using var ground = GroundFloor.WithLevels();
        var told = new List<string>();
        var levels = ground.Get<ILevelsService>();
        var loader = ground.Get<SceneLoader>();
        var messages = ground.Get<IMessagingClient>();
        levels.SceneChanged += scene => told.Add(scene);
        loader.OnLevelStartLoading += () => told.Add("covered");
        loader.OnLevelLoaded += () => told.Add($"in {levels.ActiveScene}");
        loader.OnFullLevelLoaded += () => told.Add("open");
        messages.Subscribe<BeforeSceneLoadMessage>(_ => told.Add("before"), SubscriptionType.Permanent);
        messages.Subscribe<StateEnteredMessage>(state => told.Add(state.StateType.Name), SubscriptionType.Permanent);
        levels.LoadScene("Forest");
        levels.LoadScene("Ranch");
        // No frame has passed since the two requests, and the first still stands: Ranch is held
        // back until the change to Forest is over.
        Assert.Equal("Forest", levels.CurrentScene);
        ground.Test.Run(3);
        // One change gives these seven entries. The second change must follow as seven more, with
        // none of them mixed into the first.
        string[] Change(string scene) =>
            [scene, nameof(LoadingSceneApplicationState), "before", "covered", $"in {scene}", "open", nameof(GameApplicationState)];
        Assert.Equal([.. Change("Forest"), .. Change("Ranch")], told);
    }

    [Fact]
    public void A_scene_beside_another_keeps_the_cover_and_ends_with_it()
    {
        using var ground = GroundFloor.WithLevels();
        ground.Know("Sky");
        ground.Know("Birds");
        var loader = ground.Get<SceneLoader>();
        var told = new List<string>();
        // Sky is asked for while the cover is still closed, so "open" has to wait for it and comes
        // after "Sky" in the list.
        loader.OnLevelLoaded += AddSky;
        loader.OnFullLevelLoaded += () => told.Add("open");
        ground.World.Scenes.Loaded += scene => told.Add(scene.Name);
        ground.World.Scenes.Unloaded += scene => told.Add($"no {scene.Name}");
        ground.Get<ILevelsService>().LoadScene("Forest");
        ground.Test.Run(1);
        loader.LoadSceneAdditive("Birds");
        ground.Test.Step(2);
        loader.UnloadScene("Birds");
        // Birds was loaded last and beside the main scene, yet the active scene is still Forest.
        Assert.Equal("Forest", ground.Get<ILevelsService>().ActiveScene);
        ground.Get<ILevelsService>().LoadScene("Ranch");
        ground.Test.Run(1);
        // Birds goes because it is unloaded by name. Sky is never unloaded here and goes with the
        // change to Ranch, before Forest itself.
        Assert.Equal(["Forest", "Sky", "open", "Birds", "no Birds", "no Sky", "no Forest", "Ranch", "open"], told);

        void AddSky()
        {
            // Without this, the later load of Ranch would bring in Sky a second time.
            loader.OnLevelLoaded -= AddSky;
            loader.LoadSceneAdditive("Sky");
        }
    }

    [Fact]
    public void An_unknown_scene_changes_nothing()
    {
        using var ground = GroundFloor.WithLevels();
        ground.Get<ILevelsService>().LoadScene("Forest", "gate");
        ground.Test.Run(1);
        Assert.Throws<ArgumentException>(() => ground.Get<ILevelsService>().LoadScene("Moon"));
        // The refused request must not have touched the stored record either: scene and spawn
        // point are still those of the last good load.
        var record = ground.Get<ISaveService>().Load<LevelsSaveData>("levels_data");
        Assert.Equal(("Forest", "gate"), (record.LastCheckpointScene, record.PlayerSpawnPoint));
        Assert.Equal("Forest", ground.Get<ILevelsService>().CurrentScene);
    }

    [Fact]
    public void A_scene_that_cannot_be_built_ends_the_game_and_is_never_uncovered()
    {
        var data = Directory.CreateTempSubdirectory("levels-");
        // The ground is disposed of at the end of this block, before its data folder is deleted.
        using (var ground = GroundFloor.WithLevels(data.FullName))
        {
            ground.World.Scenes.Know(new Ruin());
            ground.Get<ILevelsService>().LoadScene("Ruin");
            ground.Test.Run(1);
            // The error from Build does not come out of LoadScene or Run. The host keeps it,
            // wrapped in another one, hence the inner exception.
            Assert.Equal("No roof.", ground.Get<Host>().Failure?.InnerException?.Message);
            Assert.Equal(LoadingState.Loading, ground.Get<SceneLoader>().LoadingState);
            ground.Test.TakeErrors();
        }
        data.Delete(recursive: true);
    }

    [Fact]
    public void Twenty_changes_of_scene_leave_nothing_behind()
    {
        using var ground = GroundFloor.WithLevels();
        var levels = ground.Get<ILevelsService>();
        string Leavings() =>
            $"{ground.World.Root.All<Component>().Count} components, {ground.World.Routines.Count} routines, {ground.World.Tweens.Count} tweens";
        // Two rounds go first, so that things made on first use are already in the count. The
        // twenty rounds after them, 40 loads, must not add to it.
        for (var i = 0; i < 2; i++) Travel();
        var before = Leavings();
        for (var i = 0; i < 20; i++) Travel();
        Assert.Equal(before, Leavings());

        void Travel()
        {
            foreach (var scene in (string[])["Forest", "Ranch"])
            {
                levels.LoadScene(scene);
                ground.Test.Run(1);
            }
        }
    }

    [Fact]
    public void Two_doors_behind_each_other_lead_into_the_next_scene_once()
    {
        using var ground = GroundFloor.WithLevels();
        var levels = ground.Get<ILevelsService>();
        levels.LoadScene("Forest");
        ground.Test.Run(1);
        List<string> entered = [];
        // Listening starts only now, so the way into Forest is not in the list.
        ground.World.Scenes.Loaded += scene => entered.Add(scene.Name);
        var (gate, exit) = (Door(), Door());
        gate.StartInteraction();
        ground.Test.Step();
        // The second door is used one frame after the first, while that change is under way. The
        // long run below would show a second arrival in Ranch.
        exit.StartInteraction();
        ground.Test.Run(3);
        Assert.Equal(["Ranch"], entered);

        LoadLevelInteractionBehavior Door()
        {
            var door = new LoadLevelInteractionBehavior { LoadScene = "Ranch" };
            ground.Test.Put(door);
            return door;
        }
    }

    private sealed class Ruin() : ScenePlan("Ruin")
    {
        public override void Build(Container container, SceneObject root) => throw new InvalidOperationException("No roof.");
    }
}
