/// <summary>Controls that send the ground floor on an errand.</summary>
public class ButtonErrandTests
{
    [Fact]
    public void A_button_shows_the_place_that_listens_to_its_key_for_as_long_as_that_stands()
    {
        List<string> asked = [];
        using var ground = new GroundFloor(bind: game => game.BindExisting(Silent.Of<ICameraController>(asked.Add)));
        var barn = ground.Test.Put(new CameraFocusOnRequestListener { Key = "barn" });
        // This key differs only in its capital letter and must not answer, or the first click
        // would be recorded twice.
        ground.Test.Put(new CameraFocusOnRequestListener { Key = "Barn" });
        var button = Control(ground, new CameraFocusRequestButton { Key = "barn" });
        Click(ground, button);
        // With its listener gone the second click must do nothing, which leaves one call in the
        // list.
        barn.Destroy();
        Click(ground, button);
        Assert.Equal([nameof(ICameraController.FocusTarget)], asked);
    }

    [Fact]
    public void A_button_loads_its_scene_anew()
    {
        using var ground = GroundFloor.WithLevels();
        ground.Get<ILevelsService>().LoadScene("Forest");
        ground.Test.Run(2);
        var before = ground.World.Scenes.Current;
        Click(ground, Control(ground, new RestartButtonUI()));
        ground.Test.Run(2);
        // The name alone would not prove a reload, so the scene must also be a different object.
        Assert.NotSame(before, ground.World.Scenes.Current);
        Assert.Equal("Forest", ground.World.Scenes.Current!.Name);
    }

    /// <summary>
    /// Six steps of 15 minutes would make 5400 seconds, but the most is 3600. A step of zero or an
    /// empty key leaves no timer, hence null.
    /// </summary>
    [Theory, InlineData("pony", 15, 1, 900), InlineData("pony", 15, 6, 3600), InlineData("pony", 0, 1, null), InlineData("", 15, 1, null)]
    public void Time_is_added_step_by_step_up_to_the_most(string key, int stepMinutes, int times, int? seconds)
    {
        using var ground = new GroundFloor();
        var adder = new TimerTimeAdder { TimerKey = key, StepMinutes = stepMinutes };
        ground.Test.Put(adder);
        for (var i = 0; i < times; i++) adder.AddTime();
        Assert.Equal(seconds, (int?)adder.Timer?.RemainTimeInSeconds);
    }

    /// <summary>
    /// All three components go onto one object, where the errand can find its button.
    /// </summary>
    private static Button Control(GroundFloor ground, Component errand) => ground.Test.Put(new Button(), new TouchHandler(), errand).Get<Button>();

    private static void Click(GroundFloor ground, IClick button)
    {
        // A frame passes first, so that what was just put in or destroyed has been taken up before
        // the click.
        ground.Test.Step();
        button.Click(default);
    }
}
