/// <summary>What breaking something does to the world around it.</summary>
public class CommandTests
{
    [Theory]
    [InlineData("barrier")]
    [InlineData("place")]
    [InlineData("door")]
    [InlineData("site")]
    public void A_command_waits_for_the_last_bush_and_what_it_did_holds_after_a_restart(string name)
    {
        // Filled in by the factory that the BreakableWorld constructor calls. Each Start replaces
        // it, so after the restart IsSo looks at the new world's thing and not at the old one.
        Outcome outcome = null!;
        using var world = Start(null);
        world.Hit(0, 40);
        world.Hit(1, 40);
        world.Run(1);
        Assert.False(outcome.IsSo());
        world.Hit(2, 40);
        world.Run(1);
        Assert.True(outcome.IsSo());
        using var later = Start(world);
        // Commands is 0, so the effect must come from the saves and not from running the command a
        // second time.
        Assert.Equal((true, 0), (outcome.IsSo(), later.Commands));

        BreakableWorld Start(BreakableWorld? before)
        {
            var started = new BreakableWorld(before, command: zone => (outcome = Make(name, zone.AddChild("Thing"))).Command);
            // Comes after the constructor, when the zone is already initialized and running, and
            // only for outcomes that bring an initializer.
            outcome.Initialize?.Invoke();
            return started;
        }
    }

    [Fact]
    public void A_command_can_leave_a_line_in_the_log()
    {
        using var test = new TestWorld();
        List<string> lines = [];
        test.Log.Written += (_, text) => lines.Add(text);
        test.Put(new ConsoleLogMonoCommand { Message = "The gate is free." }).Get<MonoCommand>().Execute();
        Assert.Equal(["The gate is free."], lines);
    }

    [Fact]
    public void A_site_is_cleaned_up_piece_by_piece()
    {
        using var world = new BreakableWorld();
        var place = world.Zone.Object;
        var wall = place.AddChild("Wall");
        var board = place.AddChild("Board");
        var site = place.Add(new CleanableObject
        {
            UniqueID = "site",
            Settings =
            [
                new(board) { RotationSetting = new() { IsOverrideOriginalRotation = true, StartRotation = new(0, 80, 0), Duration = 0.5f } },
                new(wall) { EnableSetting = new(InsertPosition: 0.5f), ScaleSetting = new() { InsertPosition = 0.5f, Duration = 1 } },
            ],
        });
        site.Initialize();
        // Initialize already sets the starting look: the board is turned by 80 and the wall is
        // hidden. Seen rounds the turn to tens and the scale to tenths, so small differences from
        // the steps of time do not matter.
        Assert.Equal((80, false, 1), Seen());
        // The board turns from 80 to 0 in 0.5 seconds, so it is at 40 after 0.25. The wall appears
        // at 0.5 and grows for 1 second, so it is half grown after 1. The second Clean starts both
        // movements over, but the wall, once shown, stays active while its scale goes back to 0.
        for (var time = 0; time < 2; time++) // the second time comes while the first still runs
        {
            site.Clean();
            world.Run(0.25f);
            Assert.Equal((40, time == 1, 0), Seen());
            world.Run(0.75f);
            Assert.Equal((0, true, 0.5f), Seen());
        }
        world.Run(1);
        Assert.Equal((0, true, 1), Seen());

        (float, bool, float) Seen() => (MathF.Round(board.Yaw / 10) * 10, wall.Active, MathF.Round(wall.LocalScale.X, 1));
    }

    [Theory]
    [InlineData(FocusCameraOnHit.TriggerType.Failure, true, 1)]
    [InlineData(FocusCameraOnHit.TriggerType.Failure, false, 2)]
    [InlineData(FocusCameraOnHit.TriggerType.Success, false, 1)]
    [InlineData(FocusCameraOnHit.TriggerType.Both, false, 3)]
    [InlineData(FocusCameraOnHit.TriggerType.None, false, 0)]
    public void The_camera_answers_the_blows_that_it_is_meant_for(FocusCameraOnHit.TriggerType trigger, bool isOnce, int looks)
    {
        using var world = new BreakableWorld();
        var bush = world.Bushes[0];
        var watcher = new FocusCameraOnHit { Subject = bush, FocusTarget = world.Rider, Trigger = trigger, IsOnce = isOnce };
        world.Put(watcher);
        // Two failures and one success while the watcher lives: Failure gives 2 looks, or 1 with
        // IsOnce, Success 1 and Both 3.
        bush.FailHit();
        bush.Hit();
        bush.FailHit();
        // The watcher is destroyed and the world runs on before the last blow, which must not be
        // counted for any trigger.
        watcher.Object.Destroy();
        world.Run(0.1f);
        bush.FailHit();
        Assert.Equal(Enumerable.Repeat(world.Rider, looks), world.Looks.Select(look => look[0]));
    }

    [Fact]
    public void A_thing_that_is_too_strong_says_so_until_a_while_after_the_last_try()
    {
        using var world = new BreakableWorld(level: 12, signs: Content.Templates.HitWords.Signs);
        for (var i = 0; i < 3; i++)
        {
            // Each try comes 1 second after the last and must prolong the same sign, not add
            // another. It is still fully visible 1 second after the third try and gone after 2.
            world.Bushes[0].FailHit();
            world.Run(1);
            var notice = Assert.Single(Signs()).NeedLevelNotification;
            Assert.Equal((1, "You need level 12"), (notice.Content.Opacity, notice.NotificationText.Value));
        }
        world.Run(1);
        Assert.Empty(Signs());

        IEnumerable<BreakableItemUI> Signs() => world.Get<World>().All<BreakableItemUI>().Where(signs => signs.IsWorking);
    }

    [Fact]
    public void A_thing_sinks_and_tells_when_it_is_down()
    {
        using var world = new BreakableWorld();
        // Stays null until the fall reports its end, so a callback that never comes fails the
        // test. It is read inside the callback, which shows that the bush is already down by -1
        // when it tells so.
        float? height = null;
        world.Bushes[0].PlayFallAnimation(() => height = world.Bushes[0].ShakePivot.Position.Y);
        world.Run(1);
        Assert.Equal(-1, height);
    }

    [Fact]
    public void A_thing_glows_for_a_moment_however_often_it_is_flicked()
    {
        using var test = new TestWorld();
        var view = new View();
        var glow = test.Put(view, new ShaderColorChanger { MeshRenderer = view }).Get<ShaderColorChanger>();
        // The colour is kept from before the first flick, as the value that must come back in the
        // end.
        var rest = view.Flash;
        for (var i = 0; i < 2; i++)
        {
            // The second flick comes 0.3 seconds after the first, while that still glows. If it
            // took the colour of that moment for the resting one, the view would stay red.
            glow.PlayFlick(1, new(1, 0, 0));
            test.Run(0.3f);
            Assert.Equal(1, view.Flash.R, 0.05f);
        }
        // Makes 1.1 seconds since the second flick, just past its end.
        test.Run(0.8f);
        Assert.Equal(rest, view.Flash);
    }

    [Fact]
    public void Shade_and_shine_go_with_a_bush_and_its_shade_grows_back_with_it()
    {
        using var world = new BreakableWorld();
        var bush = world.Bushes[0];
        var shade = bush.Object.Get<BreakableItemDecalModule>().DecalRenderers[0];
        var shine = bush.Object.Get<BreakableItemShineModule>().ShineModel;
        // The shine is built switched off, so it has to be turned on before its going can be seen.
        bush.ActiveModule<BreakableItemShineModule>();
        Assert.Equal((1, true), (shade.Opacity, shine.Active));
        world.Hit(0, 40);
        world.Run(1);
        Assert.Equal((0, false), (shade.Opacity, shine.Active));
        // Only the shade returns by itself; the shine stays off until its module is activated
        // again.
        bush.Restore();
        Assert.Equal((1, false), (shade.Opacity, shine.Active));
    }

    /// <summary>
    /// Builds the thing a command acts on, together with a question that tells from the thing
    /// itself whether the command has worked. The name also serves as the id under which barrier,
    /// place and site are saved. An unknown name throws.
    /// </summary>
    private static Outcome Make(string name, SceneObject thing)
    {
        switch (name)
        {
            case "barrier":
                var barrier = thing.Add(new AreaBlocker { UniqueID = name, Renderer = thing.Add(new View()) });
                // The same barrier is listed twice, so unlocking one that is already open must do
                // no harm.
                return new(new UnlockAreaBlockerMonoCommand { Blockers = [barrier, barrier] }, () => !thing.Active, barrier.Initialize);
            case "place":
                var roof = thing.AddChild("Roof");
                var place = thing.Add(new PlaceBuilder { UniqueID = name, Upgrades = [new() { UpgradeStuffTweens = [new() { Stuffs = [roof] }] }] });
                return new(new BuildPlaceBuilderMonoCommand { Builders = [place] }, () => roof.Active, place.Initialize);
            case "door":
                var door = thing.Add(new DoorsInteractable { InteractionEntityType = InteractionEntityType.All, Doors = [] });
                // Two values are expected of the door: Player while the bushes stand and Horse
                // once they are broken.
                var opening = new ChangeDoorsPermissionMonoCommand
                {
                    Doors = door, PermissionWhenAlive = InteractionEntityType.Player, Permission = InteractionEntityType.Horse,
                };
                // The door starts with All, which is neither of the two. Throwing on it keeps a
                // command that never set the first permission from passing as merely "not yet".
                return new(opening, () => door.InteractionEntityType switch
                {
                    InteractionEntityType.Horse => true,
                    InteractionEntityType.Player => false,
                    _ => throw new InvalidOperationException("Nobody has told the door whom to admit."),
                });
            case "site":
                var rubble = thing.AddChild("Rubble");
                // Rubble goes from shown to hidden at 0.5 seconds, within the second that the test
                // lets pass after the last blow.
                var site = thing.Add(new CleanableObject { UniqueID = name, Settings = [new(rubble) { EnableSetting = new(true, false, 0.5f) }] });
                return new(new CleanObjectMonoCommand { Objects = [site] }, () => !rubble.Active);
            default: throw new ArgumentException(name);
        }
    }

    /// <summary>
    /// Initialize is left null where the test has nothing to call itself, as with the door and the
    /// site.
    /// </summary>
    private sealed record Outcome(MonoCommand Command, Func<bool> IsSo, Action? Initialize = null);
}
