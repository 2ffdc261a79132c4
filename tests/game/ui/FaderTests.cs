/*
 * Drives loading screens through one SceneFaderController and measures on a grid of points how
 * much of the window they hide. The constructor puts the controller on a stage and initializes it
 * with one entry for each template, after which Fader can find a screen by its name even before it
 * is shown. A test asks the controller to show or hide, lets time run and reads Covered, which
 * puts the question to Hides point by point. The game's clock stands still until a test sets it
 * going.
 */
using Content.Screens;

/// <summary>Every loading screen hides the whole window while it is shown, and nothing afterwards.</summary>
public sealed class FaderTests : IDisposable
{
    private const float Long = 1.2f;

    private static readonly Template Progress = Content.Interface.Screen.Make("Progress", static one =>
    {
        // The Group sits on the same object as the full-size Image, so the fade of the group
        // reaches Hides when it walks up from the image.
        var sheet = one.Add(Tree.Box().Full().With(new Group(), new Image { IsPlain = true }));
        var bar = sheet.Add(new SliderProgressBar { IsProgressCyclic = false });
        var dot = sheet.Add(Tree.Box()).Rectangle;
        one.Add(new FaderProgressAnimation { Content = sheet.Get<Group>(), ProgressBar = bar, Dots = [dot] });
    });

    /// <summary>
    /// Progress has to come first, because a scene with an unknown name gets the first entry. It
    /// also has to be declared above this line: static fields are filled in the order of the text,
    /// and it would still be null here.
    /// </summary>
    private static readonly Template[] All = [Progress, .. SampleFaders.All];

    private readonly Stage _stage = new();
    private readonly SceneFaderController _controller = new() { Configuration = new([.. All.Select(For)]) };

    public FaderTests()
    {
        _stage.Test.Put(_controller).Active = false; // as in a scene that is still being built
        _controller.Initialize();
        _stage.World.Clock.Scale = 0; // they must not wait for the game
    }

    public static TheoryData<string> Names => [.. All.Select(template => template.Name)];

    public void Dispose() => _stage.Dispose();

    [Theory, MemberData(nameof(Names))]
    public void It_covers_any_window_and_goes_again_whatever_comes_in_between(string name)
    {
        var fader = Fader(name);
        var told = 0;
        foreach (var window in (Vector2[])[new(1920, 1080), new(3840, 1080), new(1280, 1024)])
        {
            // The same screen is shown again in each window, so it has to fit itself anew and not
            // keep the size of its first showing.
            _stage.World.Input.Size = window;
            _controller.Show(name, () => told++);
            _stage.Test.Step(3);
            Assert.InRange(Covered(fader), 0, 0.2f);
            _stage.Run(0.68f);
            Assert.InRange(Covered(fader), 0.9f, 1);
            _stage.Run(Long);
            Assert.Equal((window, true, 1), (window, _controller.Shown, Covered(fader)));
            _controller.Hide(() => told++);
            _stage.Run(0.77f);
            Assert.InRange(Covered(fader), 0, 0.1f);
            _stage.Run(Long);
            Assert.False(fader.Active);
        }
        // Three windows with one Show and one Hide each make six, so no callback may be lost or
        // come twice.
        Assert.Equal(6, told);

        _controller.ShowImmediately(name);
        _stage.Test.Step(3);
        _controller.Hide();
        // Leaves the hiding unfinished. Its end must not come later and switch off the screen that
        // has been asked for again, be it at once or, further down, gradually.
        _stage.Run(0.1f);
        _controller.ShowImmediately(name);
        _stage.Run(Long);
        Assert.Equal(1, Covered(fader));
        _controller.Hide();
        _stage.Run(0.1f);
        _controller.Show(name);
        _stage.Run(Long);
        Assert.Equal(1, Covered(fader));
        _stage.AssertEndsWith(fader);
    }

    [Fact]
    public void A_scene_without_its_own_gets_the_first_which_hears_of_the_load_once_it_is_there()
    {
        var bar = Fader("Progress").Get<SliderProgressBar>();
        _controller.Hide(() => Assert.Fail("There was nothing to hide."));
        _controller.Show("Moon");
        _controller.UpdateProgress(0.9f);
        _stage.Run(Long);
        // The 0.9 was sent while the screen was still coming, and the bar has not taken it.
        Assert.Equal((true, 0), (bar.IsWorking, bar.Value));
        _stage.World.Clock.Scale = 1;
        _controller.UpdateProgress(0.5f);
        _stage.Run(Long);
        Assert.Equal(0.5f, bar.Value);
    }

    private static SceneFaderControllerConfiguration.SceneFader For(Template template) => new(template.Name, template);

    private static bool Hides(Image image, Vector2 point)
    {
        var box = image.Rectangle.OnWindow;
        var opacity = image.Opacity;
        // Opacities multiply on the way up, and an object without a Group counts as 1: a full
        // image in a group at 0.5 comes to 0.5 and hides nothing.
        for (var one = image.Object; one != null; one = one.Parent) opacity *= one.Find<Group>()?.Opacity ?? 1;
        return image.IsWorking && opacity > 0.99f && image.Fill > 0.99f && box.Contains(point);
    }

    private SceneObject Fader(string name) => _stage.World.Root.All<BaseSceneFaderAnimation>().Single(fader => fader.Object.Name == name).Object;

    /// <summary>The share of the window behind which nothing can be seen.</summary>
    private float Covered(SceneObject fader)
    {
        const int Across = 20;
        var images = fader.All<Image>();
        var hidden = 0;
        for (var i = 0; i < Across * Across; i++)
        {
            // The remainder is the column and the quotient the row, so 21 is the point (1, 1). The
            // shift of 0.3 keeps the points off the edges and the middle lines: in a window 1920
            // wide the first lies at 0.3 / 20 * 1920 = 28.8.
            var point = (new Vector2(i % Across, i / Across) + new Vector2(0.3f)) / Across * _stage.World.Input.Size;
            if (images.Exists(image => Hides(image, point))) hidden++;
        }
        return (float)hidden / (Across * Across);
    }
}
