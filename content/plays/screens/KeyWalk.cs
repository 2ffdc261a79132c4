using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "walk-screens" goes through every screen of the scene by keys alone, and through whatever its buttons open: each control is reached the way that it
/// lies, the frame begins on what is shown or asked for, and Escape changes nothing but the screen.
/// </summary>
internal sealed class KeyWalk(IPlayStage stage)
{
    private const float Coming = 2, Going = 0.8f; // seconds

    private readonly Hand _hand = new(stage);
    private readonly HashSet<string> _seen = [], _faults = [];
    private bool _hasChosen;
    private Rectangle? _framed; // before the last press

    private World World => stage.World;

    private KeyFrame Frame => World.Interface.Pointer.Frame;

    private string[] Controls => [.. Frame.FindControls().Select(static one => one.Object.Path)];

    public static void Teach(PlayWords words) => words.Line("walk-screens", line =>
    {
        line.EndsAfter(0);
        return stage => new KeyWalk(stage).Walk(line);
    });

    private IEnumerable Walk(PlayLine line)
    {
        var calm = new Calm(stage, line.Wrong);
        foreach (var screen in World.All<UIRootElementMono>())
        {
            if (screen.IsDisplaying || screen.LiveCycle == RootElementLifeCycleType.Permanent) continue;
            var count = 0;
            for (var pressed = -1; pressed < count; pressed++) // first as it comes, then once more for each of its buttons
            {
                foreach (var pass in Press(Key.Tab)) yield return pass; // from now on the frame comes by itself
                ScreenWords.Show(screen, () => _hasChosen = true);
                foreach (var pass in _hand.Wait(Coming)) yield return pass;
                if (!screen.IsDisplaying) break; // some offers are refused to who would have no use for them
                _framed = null;
                if (pressed < 0) count = Frame.FindControls().Count;
                else foreach (var pass in Take(pressed)) yield return pass;
                foreach (var pass in Look()) yield return pass;
                foreach (var pass in calm.LeaveScreens()) yield return pass;
            }
        }
        stage.Print($"{_seen.Count} pages, {_faults.Count} faults");
        if (_faults.Count > 0) throw line.Wrong("screens for which keys are enough", $"{_faults.Count} faults");
    }

    private IEnumerable Take(int number)
    {
        if (Frame.FindControls().ElementAtOrDefault(number) is not { } control || control.Object.Has<QuitSetting>(out _)) yield break;
        _framed = Frame.Control;
        World.Interface.Pointer.Strike(control);
        foreach (var pass in _hand.Wait(Coming)) yield return pass;
    }

    /// <summary>Each page once, and in it the way out.</summary>
    private IEnumerable Look()
    {
        var controls = Controls;
        if (controls.Length == 0 || World.Container.Get<IUIChainService>().IsRunningInBackground || !_seen.Add(string.Join(' ', controls))) yield break;
        Report(KeyWays.FindFaults(World));
        if (Frame.Control != _framed && KeyWays.FindFalseStart(World) is { } start) Report([start]);
        var isEarned = World.Find<LevelUpUI>() is { IsDisplaying: true }; // a level's gems are his already, and come as its card goes
        var speed = World.Clock.Scale;
        World.Clock.Scale = 0; // nobody earns anything meanwhile
        foreach (var pass in _hand.Wait(Going)) yield return pass;
        var before = new Books(World).Holdings;
        _hasChosen = false;
        foreach (var pass in Press(Key.Escape)) yield return pass;
        foreach (var pass in _hand.Wait(Going)) yield return pass;
        var after = new Books(World).Holdings;
        if (speed > 0) World.Clock.Scale = speed; // otherwise the page itself has held the game
        if (_hasChosen) Report([$"Escape on {controls[^1]} chooses"]);
        if (!isEarned && !before.SequenceEqual(after))
            Report([$"Escape on {controls[^1]} makes {string.Join(", ", after.Except(before))} of {string.Join(", ", before.Except(after))}"]);
    }

    private void Report(IEnumerable<string> faults)
    {
        foreach (var fault in faults)
            if (_faults.Add(fault)) stage.Print(fault);
    }

    private IEnumerable Press(Key key)
    {
        World.Input.Feed(new(InputKind.KeyDown, Key: key));
        World.Input.Feed(new(InputKind.KeyUp, Key: key));
        yield return null;
    }
}
