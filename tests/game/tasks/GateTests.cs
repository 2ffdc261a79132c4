/// <summary>Things that appear as the story goes on.</summary>
public class GateTests
{
    private static readonly TaskObjective First = Mission("first"), Second = Mission("second");

    [Theory]
    [InlineData("button", false)]
    [InlineData("look of a button", false)]
    [InlineData("two conditions", false)]
    [InlineData("decided at the start", true)]
    public void A_gate_opens_with_its_mission_and_is_open_after_a_restart(string name, bool waitsForRestart)
    {
        using var game = Start();
        var thing = Gated(game, name);
        var orphan = Gated(game, name);
        // The gate is gone before its mission is completed, so nothing may open this thing any
        // more.
        orphan.Parent!.Child("Gate")!.Destroy();
        game.Step();
        game.Get<ITaskService>().CompleteTask("story", First.UniqueID);
        // The first mission is not enough: most gates wait for the second alone, and the one with
        // two conditions needs both.
        Assert.False(thing.Active);
        game.Get<ITaskService>().CompleteTask("story", Second.UniqueID);
        Assert.Equal((!waitsForRestart, false), (thing.Active, orphan.Active));
        game.Step();
        // The new world gets what the old one stored. No mission is completed in it, so its gate
        // must open from the records, as it is initialized.
        using var later = Start(game);
        Assert.True(Gated(later, name).Active);
    }

    [Theory]
    [InlineData(ActivationMode.AnyPlaced, "pen trough", true)]
    [InlineData(ActivationMode.AnyPlaced, "trough", false)]
    [InlineData(ActivationMode.AllPlaced, "pen trough", false)]
    [InlineData(ActivationMode.AllPlaced, "pen ", false)]
    [InlineData(ActivationMode.AllPlaced, "pen", true)]
    public void Built_places_show_a_thing_and_so_does_a_second_horse(ActivationMode mode, string places, bool isShown)
    {
        using var game = Start();
        // Only the pen is built. "pen trough" is therefore enough for AnyPlaced but not for
        // AllPlaced, and "pen " splits into the pen and an empty ID, which is not built either.
        game.Saves.Save("pen", new PlaceBuilder.SaveData { IsPlaced = true });
        game.Stable.AddHorse(HorseWorld.Horse("Mary"));
        var flowers = game.Put();
        var weeds = game.Put();
        var gate = new PlaceActiveBySave { ActivationMode = mode, ConnectedPlaceIDs = places.Split(' '), Targets = [new(flowers), new(weeds, Invert: true)] };
        game.Put(gate);
        gate.Initialize();
        Assert.Equal((isShown, !isShown), (flowers.Active, weeds.Active));
        // A second horse shows the flowers whatever the mode and places say, and the inverted
        // weeds go at the same moment.
        game.Stable.AddHorse(HorseWorld.Horse("Star"));
        Assert.Equal((true, false), (flowers.Active, weeds.Active));
    }

    private static SceneObject Gated(HorseWorld game, string name)
    {
        var place = game.Put();
        var thing = place.AddChild("Thing");
        // Thing and gate stand side by side, so hiding the thing does not switch off the gate that
        // is to show it.
        var gate = place.AddChild("Gate");
        gate.With(name switch
        {
            "button" => [new TaskGatedButton { Target = thing, TaskObjective = Second }],
            "look of a button" => [new TaskGatedButtonStateView { StateView = new() { ActiveContent = thing }, TaskObjective = Second }],
            "two conditions" =>
            [
                new ShowObjectByConditions { Target = thing },
                new TaskCompletedCondition { TaskObjective = First },
                new TaskCompletedCondition { TaskObjective = Second },
            ],
            "decided at the start" => [new TaskActiveBySave { Targets = [new(thing)], Objective = Second }],
            _ => throw new ArgumentException(name),
        });
        // Called by hand, once the components are in place; gates decided at the start read the
        // records here.
        gate.Get<IInitializable>().Initialize();
        return thing;
    }

    /// <summary>
    /// Without an earlier game it begins with no records; with one it goes on from what that game
    /// stored.
    /// </summary>
    private static HorseWorld Start(HorseWorld? before = null)
    {
        var game = new HorseWorld(before?.Saves.Stored, new TaskServiceInstaller().Install);
        game.Get<ITaskService>().Initialize();
        return game;
    }

    private static FeedHorseObjective Mission(string id) => new() { UniqueID = id, FeedInteractableAreaID = "trough" };
}
