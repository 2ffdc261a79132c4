using System.Collections;
using Content.Interface;
using Content.Places;

namespace Content.Plays;

/// <summary>
/// "works SECONDS": spends so long like a player who does everything on horseback: serves guests' horses, fetches coins, and stops here and there on
/// the way. Now and then he gets off by key, walks a little, stops beside her, and calls her again. He may neither be taken out of the saddle for coins
/// or where a helper works, nor be put into it unless he has called her, walked up to her or left his work, nor be left on his feet when he walks on
/// from there, nor be handed anything where he only stops for a moment.
/// </summary>
internal sealed class WorkingDay
{
    private const float OnMark = 0.5f, AtCoins = 1.3f, Beside = 3, AFewSteps = 4; // metres
    private const float Ride = 25, Glance = 0.9f, Fetch = 1.6f, Work = 6, Back = 4; // seconds
    private const float LeastWork = 0.03f; // of the time
    private const float Aim = 60; // degrees to each side of who walks up to her
    private const int OnFootEvery = 5;

    private readonly IPlayStage _stage;
    private readonly Hand _hand;
    private readonly Legs _legs;
    private readonly Random _chance;
    private readonly List<string> _faults = [];
    private bool _wasMounted, _wasSeated, _wantsOn, _wantsOff;
    private bool _isAtWork; // for that alone he has got off
    private float _aside; // degrees from his way to his horse, before he turns to get on
    private float _left; // on his feet, seconds since he has walked on from there
    private float _worked; // seconds
    private int _heaps; // of coins that he has taken

    private WorkingDay(IPlayStage stage)
    {
        _stage = stage;
        _hand = new(stage);
        _legs = new(stage) { IsPolite = true };
        _chance = new(stage.World.Chance.Next());
    }

    private World World => _stage.World;
    private Player Rider => World.Find<Player>()!;
    private RidingHorseActor Horse => World.Find<RidingHorseActor>()!;
    private bool IsMounted => Horse.RidingMoveController.IsMounted;
    private bool HasSetOut => Rider.Intent.SteeredAt > Rider.Intent.GotOffAt;
    private Vector3 Here => Rider.MoveController.Transform.Position;

    public static void Teach(PlayWords words) => words.Line("works", line =>
    {
        var seconds = line.Amount(0, "for how many seconds");
        line.EndsAfter(1);
        return stage => new WorkingDay(stage).Spend(line, seconds);
    });

    private IEnumerable Spend(PlayLine line, float seconds)
    {
        if (!IsMounted) throw line.Wrong("a rider in the saddle", "him on his feet");
        _wasMounted = _wasSeated = true;
        var end = World.Clock.Time + seconds;
        for (var errand = 1; World.Clock.Time < end; errand++)
            foreach (var frame in Answers.Find(_hand) ?? (errand % OnFootEvery == 0 ? GoOnFoot() : Serve()))
            {
                Watch();
                yield return frame;
            }
        foreach (var fault in _faults) _stage.Print(fault);
        if (_faults.Count > 0) throw line.Wrong("nobody in or out of the saddle unasked", $"{_faults.Count} times");
        if (_worked < seconds * LeastWork || _heaps == 0)
            throw line.Wrong("a day of work and coins", $"{(int)_worked} seconds of work and {_heaps} heaps of coins");
    }

    /// <summary>Mostly goes where somebody waits for him, or where coins lie, and anywhere else now and then.</summary>
    private IEnumerable Serve()
    {
        var waiting = Open<WaitTimeInAreaInteractionBehavior>(static work => work is { IsWorking: true, Worker: null }, static work => work.Post);
        var coins = Open<IncomeHolder>(static heap => heap is { IsWorking: true, IsEmpty: false }, static heap => heap.Object);
        var marks = Open<GroundMark>(static mark => mark.IsWorking && mark.Sign != GroundSign.Around, static mark => mark.Object);
        var (goals, near, stay) = _chance.Next(5) switch
        {
            < 2 when waiting.Length > 0 => (waiting, OnMark, Work),
            < 4 when coins.Length > 0 => (coins, AtCoins, Fetch),
            _ => (marks, OnMark, Glance),
        };
        var goal = goals[_chance.Next(goals.Length)];
        foreach (var frame in _legs.Walk(() => goal.IsAlive() ? goal.Position : null, near, Ride)) yield return frame;
        var wasLaden = !Rider.IsHandsEmpty;
        foreach (var frame in _hand.Wait(stay)) yield return frame;
        if (goals == coins && !goal.All<IncomeHolder>().Any(static heap => heap is { IsWorking: true, IsEmpty: false })) _heaps++;
        if (goals == marks && !wasLaden && !Rider.IsHandsEmpty) Note("is handed what he has only stopped beside");
    }

    /// <summary>Who stops at a door is gone.</summary>
    private SceneObject[] Open<T>(Predicate<T> isMeant, Func<T, SceneObject> place) where T : Component => [.. World.All<T>().FindAll(isMeant).Select(place)
        .Where(spot => World.Find<Thoroughfare>(door => Vector3.Distance(door.Object.Position, spot.Position) < 2 * Beside) == null)];

    /// <summary>Gets off, takes a few steps, stops beside her on his way back, and calls her while he walks on.</summary>
    private IEnumerable GoOnFoot()
    {
        if (_isAtWork || !IsMounted) yield break;
        _wantsOff = true;
        foreach (var frame in _hand.Click(World.Find<Hud>()!.DismountButton)) yield return frame;
        foreach (var frame in _hand.Wait(3)) yield return frame;
        foreach (var spot in (Vector3[])[Around(AFewSteps), Horse.Object.ToWorld(new(-1.2f, 0, 1.5f)), Horse.Object.ToWorld(new(-1.2f, 0, -0.3f))])
            foreach (var frame in _legs.Walk(() => IsMounted ? null : spot, near: 0.3f, seconds: 4)) yield return frame;
        foreach (var frame in _hand.Wait(3)) yield return frame;
        if (IsMounted)
        {
            _wantsOff = false; // he has been taken up again since, or never got off
            yield break;
        }
        while (Answers.Find(_hand) is { } answer) // a card over the button
            foreach (var frame in answer) yield return frame;
        _wantsOn = true;
        foreach (var frame in _hand.Click(World.Find<Hud>()!.DismountButton)) yield return frame;
        var goal = Around(3 * AFewSteps);
        foreach (var frame in _legs.Walk(() => IsMounted ? null : goal, near: 0.5f, seconds: 6)) yield return frame;
        for (var end = World.Clock.Time + Back; !IsMounted && World.Clock.Time < end;) yield return null;
        if (!IsMounted) Note("has called her and stays on his feet");
        while (!IsMounted)
            foreach (var frame in RideWords.Mount(_stage, null!)) yield return frame;
    }

    private Vector3 Around(float distance)
    {
        var way = Angles.Along(360 * _chance.NextSingle());
        return World.Space.Ways.NearestFree(Here + way * distance);
    }

    private void Watch()
    {
        if (World.Find<WaitTimeInAreaInteractionBehavior>(work => work.Worker == (IInteractionEntity)Rider) != null) _worked += World.Clock.Delta;
        var isSeated = Horse.RidingMoveController.MountController.IsSeated;
        if (IsMounted && !_wasMounted) GetOn();
        if (!isSeated && _wasSeated) GetOff();
        if (!IsMounted) _aside = MathF.Abs(Angles.Between(Rider.Transform.Yaw, Angles.YawOf(Horse.Object.Position - Here)));
        _wasMounted = IsMounted;
        _wasSeated = isSeated;
        if (IsMounted || Rider.Intent.IsOnMark && !Rider.IsSteered) _left = 0; // he has come to the next one
        else if (_isAtWork && Rider.IsSteered) _left += World.Clock.Delta;
        if (_left <= Back) return;
        Note("walks on from his work on foot");
        _isAtWork = false;
        _wantsOn = true;
        _left = 0;
        World.Container.Get<IMessagingClient>().Publish(new HorseCallRequestMessage());
    }

    private void GetOn()
    {
        if (!_wantsOn && (_isAtWork ? !HasSetOut : !Rider.IsHandsEmpty || _aside > Aim)) Note("gets on unasked");
        _wantsOn = _isAtWork = false;
    }

    private void GetOff()
    {
        _isAtWork = !_wantsOff;
        _wantsOff = false;
        if (!_isAtWork) return;
        if (World.Find<IncomeHolder>(heap => heap is { IsWorking: true, IsEmpty: false } && Vector3.Distance(heap.Object.Position, Here) < Beside) != null)
            Note("gets off for coins");
        var work = World.All<AtWork>().MinBy(work => Vector3.Distance(work.Area.Object.Position, Here))!;
        if (World.Find<IHelper>(helper => helper.Serves(work.Post)) != null) Note("gets off where somebody is hired");
    }

    private void Note(string what)
    {
        var here = Here;
        _faults.Add($"{what}, at {here.X:0.0} {here.Z:0.0}");
    }
}
