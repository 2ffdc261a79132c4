using Content.Tables;

namespace Content.Plays;

/// <summary>
/// Where the time of a player goes who earns what he pays: what each payment takes, with which work he comes by its coins, and how
/// long his purse stands still meanwhile. A line for each payment shows a designer which price is out of step.
/// </summary>
internal sealed class Timesheet(IPlayStage stage)
{
    private const string Heaps = "heaps", Waiting = "waiting", Timber = "timber";
    private const double MostOfOneChore = 0.48, LongestStill = 60; // two fifths and 45 are aimed at
    private const double MostLeft = 0.5; // goals for each payment; a third of that is usual
    private const double MostPassed = 0.5; // heaps for each payment; a tenth is usual, and chance may make it four
    private const double Enough = 400; // seconds of earning, before which there is hardly a choice

    private readonly Dictionary<string, double> _work = [], _workNow = [];
    private readonly List<string> _lines = [];
    private readonly Guidance _guidance = new(stage);
    private readonly Takings _takings = new(stage);
    private readonly LeftLying _leftLying = new(stage);
    private readonly double _start = stage.Played.TotalSeconds;
    private Mission? _mission;
    private double _now = stage.World.Clock.RealTime;
    private double _begun, _longest, _still, _longestStill;
    private PlaceValueNumberInt _purse;

    public int Payments { get; private set; }

    /// <summary>Seconds from the mission that asks for a payment until the next.</summary>
    public double Paying { get; private set; }

    /// <summary>What is not as it should be, if anything. A chapter with little to earn has no pace of its own.</summary>
    public IEnumerable<string> Faults
    {
        get
        {
            var earning = _work.Values.Sum();
            if (earning < Enough) yield break;
            foreach (var (work, seconds) in _work)
                if (work is not (Heaps or Waiting or Timber) && seconds > earning * MostOfOneChore)
                    yield return $"{work} for {seconds / earning:P0} of the earning";
            if (_guidance.GoalsLeft > Payments * MostLeft || _guidance.PaymentsLedPast > 1) yield return $"{_guidance}";
            if (_leftLying.Count > Payments * MostPassed) yield return $"an arrow that led {_leftLying}";
            if (_longestStill > LongestStill) yield return $"nothing into the purse for {_longestStill:0} s";
        }
    }

    /// <summary>In each frame.</summary>
    public void Note()
    {
        var passed = Math.Max(stage.World.Clock.RealTime - _now, 0); // a restart begins at zero
        _now = stage.World.Clock.RealTime;
        _takings.Note();
        _leftLying.Note();
        if (StoryWords.Story(stage) is not { CurrentTask: { } task } story || story.ObjectiveIndex < 0) return;
        if (MissionTable.All.ElementAtOrDefault(story.ObjectiveIndex) is { } mission && mission != _mission) Begin(mission);
        var purse = stage.World.Container.Get<IGameResourcesService>().GetCount(CurrencyType.Money);
        if (purse > _purse) _still = 0;
        _purse = purse;
        if (_mission is { IsPayment: true } && task.Target is { IsCompleted: false, IsAvailable: false } target) Earn(target, passed);
    }

    /// <summary>The last mission is done as well.</summary>
    public void End()
    {
        _leftLying.End();
        if (_mission is not { IsPayment: true }) return;
        Payments++;
        Paying += _now - _begun;
        _longest = Math.Max(_longest, _now - _begun);
        _lines.Add($"{_now - _begun,7:0} s  {_mission}: {Shares(_workNow)}");
        foreach (var (work, seconds) in _workNow) _work[work] = _work.GetValueOrDefault(work) + seconds;
        _workNow.Clear();
    }

    public void Tell(Action<string> print) => _lines.ForEach(print);

    public override string ToString()
    {
        if (Payments == 0) return "no payments";
        var share = Paying / (stage.Played.TotalSeconds - _start);
        return $"{Payments} payments of {Paying / Payments:0} s, the longest {_longest:0} s, {share:P0} of the time, purse still for {_longestStill:0} s, "
            + $"{_guidance} and {_leftLying}; {_takings}; {Shares(_work)}";
    }

    private static string Shares(Dictionary<string, double> work)
    {
        var sum = work.Values.Sum();
        return string.Join(", ", work.OrderByDescending(static one => one.Value).Select(one => $"{one.Key} {one.Value / sum:P0}"));
    }

    private void Begin(Mission mission)
    {
        End();
        _guidance.Begin();
        _mission = mission;
        _begun = _now;
    }

    private void Earn(ITaskTarget target, double passed)
    {
        var coins = target.Resources?.Find(static part => part.Currency.CurrencyType == CurrencyType.Money)?.RemainCost ?? 0;
        var lacksCoins = coins > 0;
        var work = lacksCoins ? WorkAt(target.GetWaypoint()) : Timber;
        _workNow[work] = _workNow.GetValueOrDefault(work) + passed;
        if (lacksCoins) _still += passed;
        if (lacksCoins && !target.Resources!.Exists(static part => part.Currency.CurrencyType != CurrencyType.Money && part.RemainCost > 0))
            _guidance.Note(target.GetWaypoint(), coins, passed);
        _longestStill = Math.Max(_longestStill, _still);
    }

    private string WorkAt(SceneObject? arrow)
    {
        if (arrow == null) return Waiting;
        if (arrow.Has<IncomeHolder>(out var pile)) return pile.IsEmpty && !pile.IsBeingCollected ? Waiting : Heaps;
        var earning = stage.World.Scenes.Current!.Container.Get<Provisions>();
        if (PlaceRow.All.FirstOrDefault(row => row.Name == earning.WorkPlace?.Object.Name) is not { } place) return Waiting;
        return earning.IsServing ? $"{place.Kind}" : $"errands for {place.Kind}";
    }
}
