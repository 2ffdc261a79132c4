/// <summary>The movements of comics, windows and labels, alone and on a timeline.</summary>
public sealed class NarrativeTests : IDisposable
{
    /// <summary>
    /// Long outlasts the showing or hiding of any unit here, and Near is in shares from 0 to 1.
    /// </summary>
    private const float Long = 2.5f, Near = 0.02f;

    /// <summary>
    /// Each reading is 0 when the unit is hidden and 1 when it is shown, whatever it moves: a slide
    /// that begins at X = 100 gives 1 - 100 / 100 = 0, and a width of 500 gives 500 / 100 - 4 = 1.
    /// Units with Stays are only brought to their hidden look, while the others also have their
    /// object switched off.
    /// </summary>
    private static readonly Dictionary<string, Func<SceneObject, Unit>> Kinds = new()
    {
        ["bounce"] = one => new(new BounceNarrativeTween(), () => one.LocalScale.X),
        ["picture"] = one => new(new FadeImageNarrativeTween { Image = one.Get<Image>() }, () => one.Get<Image>().Opacity, Stays: true),
        ["text"] = one => new(new FadeTextNarrativeTween { Text = one.Get<Text>() }, () => one.Get<Text>().Opacity, Stays: true),
        ["group"] = one => new(new FadingUI(), () => one.Get<Group>().Opacity),
        ["fill"] = one => new(new FillNarrativeTween(), () => one.Get<Image>().Fill),
        ["slide"] = one => new(new MoveNarrativeTween(), () => 1 - one.OwnPosition.X / 100),
        ["walk"] = one => new(new MoveNarrativeTweenLoop { ToLocal = new(50, 0, 0), Loops = 1 }, () => one.OwnPosition.X / 50),
        ["size"] = one => new(
            new RectSizeNarrativeTween { InitialSize = new(400, 50), TargetSize = new(500, 50) },
            () => one.Rectangle.Width / 100 - 4,
            Stays: true),
        ["scale"] = one => new(
            new ScaleNarrativeTween { ShowAnimationSettings = new(new(2), 1, Ease.Linear), HideAnimationSettings = new(Vector3.One, 1, Ease.Linear) },
            () => one.LocalScale.X - 1,
            Stays: true),
    };

    private readonly Stage _stage = new();

    /// <summary>How much of it is there, from 0 to 1, and whether it stays switched on when it is hidden.</summary>
    private sealed record Unit(NarrativeUnitTween Tween, Func<float> Share, bool Stays = false);

    public static TheoryData<string> Names => [.. Kinds.Keys];

    public void Dispose() => _stage.Dispose();

    [Theory, MemberData(nameof(Names))]
    public void It_comes_at_its_time_goes_and_comes_back_in_the_middle_of_going(string kind)
    {
        var one = _stage.Put(new Group(), new Image(), new Text());
        var (tween, share, stays) = Kinds[kind](one);
        // The place 1 at the speed 2 is reached after 0.5 seconds, and the delay of the panel adds
        // 0.25. The unit therefore sets out at 0.75, between the two looks at 0.7 and 0.8.
        var panel = new Panel { Tweens = [new(one.Add(tween), 1)], GlobalDelay = 0.25f, Speed = 2 };
        var shown = 0;
        var ended = 0;
        _stage.Put(panel);
        tween.OnShow += () => shown++;
        panel.OnComplete += () => ended++;
        panel.Initialize();
        // Initializing hides the object of any kind, even of those that stay switched on after a
        // later Hide.
        Assert.False(one.Active);

        panel.Show();
        // Takes the amount, since a share below 0 would also mean that it had set out too early.
        Assert.Equal(0, _stage.Peak(() => Math.Abs(share()), 0.7f), Near);
        _stage.Run(0.1f);
        Assert.InRange(share(), 0.001f, 0.9f);
        _stage.Run(Long);
        Assert.Equal((1, 1, true), (shown, ended, one.Active));
        Assert.Equal(1, share(), Near);

        tween.Hide();
        // Long enough for the hiding to have begun and too short for it to end. The showing has to
        // win, so the end of the hiding must not switch the object off afterwards.
        _stage.Run(0.03f);
        tween.Show();
        _stage.Run(Long);
        Assert.True(one.Active);
        Assert.Equal(1, share(), Near);

        tween.Hide();
        _stage.Run(Long);
        Assert.Equal(stays, one.Active);
        // The share is checked only for units that stay; for the others the object is off, and
        // what value it keeps does not matter.
        if (stays) Assert.Equal(0, share(), Near);
        tween.Show();
        _stage.AssertEndsWith(one);
    }

    [Fact]
    public void What_a_panel_shows_does_not_jump_when_it_was_never_laid_out()
    {
        var size = new RectSizeNarrativeTween { InitialSize = new(400, 50), TargetSize = new(500, 50) };
        var panel = _stage.Put(size).Add(new Panel { Tweens = [new(size, 0)] });
        panel.Initialize();
        panel.Show();
        _stage.Test.Step();
        // No step was run before Show, so the rectangle had no size from a layout yet. The first
        // frame has to start from the InitialSize of 400 and may have grown by a tenth of the way
        // at most.
        Assert.InRange(size.Object.Rectangle.Width, 400, 410);
        _stage.AssertEndsWith(panel.Object);
    }

    [Fact]
    public void A_film_waits_for_its_panel_and_slows_down_while_sparks_fly()
    {
        var film = new Film { Pictures = [new("first"), new("second")], PicturesASecond = 1, Loops = false };
        var sparks = Stage.Fountain(playsAtOnce: false);
        var comes = new FadingUI();
        var slows = new ChangeVideoSpeedTween { VideoPlayer = film, IsIndependent = true, Duration = 4 };
        var screen = new Image();
        var flies = new ParticleNarrativeTween { Particle = sparks };
        // Binds the film to the unit comes, so the pictures run only from the showing of that
        // unit.
        _stage.Put(new Group(), screen, film, comes, slows, new PreloadedVideo { NarrativeUnitTween = comes, VideoPlayer = film });
        // The sparks get an object of their own because hiding them switches it off, and the film
        // must not go with it.
        _stage.Put(sparks, flies);
        var panel = _stage.Canvas.Add(new Panel { Tweens = [new(comes, 0), new(flies, 0.5f), new(slows, 1)] });
        panel.Initialize();
        _stage.Run(Long);
        // At one picture a second the film would have been at its second one long ago, had it not
        // waited.
        Assert.Equal(("first", false), (screen.Sprite!.Name, sparks.IsEmitting));

        // The speed change begins at 1 and takes 4, which would make 5; being independent, it adds
        // nothing to the length.
        Assert.Equal(1, panel.Show().Length); // it does not wait for the film
        _stage.Run(6);
        Assert.Equal(("second", 0.5f, true), (screen.Sprite!.Name, film.Speed, sparks.IsEmitting));
        slows.Hide();
        flies.Hide();
        _stage.Run(5);
        // Hiding gives the film its full speed back, and the object of the sparks goes off once
        // the last of them has gone.
        Assert.Equal((1, 0, false), (film.Speed, sparks.Count, sparks.Object.Active));
    }

    [Fact]
    public void Only_a_panel_that_is_being_tuned_writes_its_steps_down()
    {
        List<string> lines = [];
        var fill = new FillNarrativeTween { Debug = true };
        var bounce = new BounceNarrativeTween();
        _stage.Put(new Image(), fill, bounce).Add(new Panel { Tweens = [new(fill, 0.5f)], Speed = 2, Debug = true });
        // Hooked in before the first Show, so no line is missed.
        _stage.Test.Log.Written += (_, line) => lines.Add(line);
        fill.Object.Get<Panel>().Show();
        // Neither this panel nor its unit has Debug, so it must not add a line to the list.
        _stage.Canvas.Add(new Panel { Tweens = [new(bounce, 0)] }).Show();
        _stage.Run(Long);
        // The list is compared as a whole, order included. The delay is the place divided by the
        // speed, 0.5 / 2 = 0.25.
        string[] steps =
        [
            "[Panel] Show: _globalDelay=0, _speed=2, units=1",
            "[Panel] Insert: unit #0, insertPos=0.5, delay=0.25",
            "[Panel] Show started",
            "[Panel] Sequence Play",
            "[FillNarrativeTween] Play [Show]",
            "[Panel] Sequence Complete",
        ];
        Assert.Equal(steps, lines);
    }

    [Fact]
    public void A_fading_group_answers_the_pointer_only_while_it_is_there()
    {
        var fading = new FadingUI { FadeDuration = 1 };
        var button = new Button();
        var clicks = 0;
        var one = _stage.Put(new Group(), button, fading);
        button.Clicked += () => clicks++;
        fading.Show();
        // The fade takes a second, so this click meets a group that is still coming, and it
        // counts. The next one meets a group that is going, and it does not, though the group can
        // still be seen.
        _stage.Click(one);
        fading.Hide();
        _stage.Click(one);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void Pictures_of_cameras_are_let_go_of_when_a_scene_ends()
    {
        using var ground = new GroundFloor();
        Sprite?[] pictures = [Sprite.Of("mirror", new(4, 4))];
        ground.Enter("Ranch");
        // The cleaner gets the array itself, so what it lets go of shows as null in pictures.
        ground.Test.Put(new RenderTextureCleaner { RenderTextures = pictures });
        Assert.NotNull(pictures[0]);
        // Entering another scene ends the first, and that is what sets the cleaner to work.
        ground.Enter("Forest");
        Assert.Null(pictures[0]);
    }
}
