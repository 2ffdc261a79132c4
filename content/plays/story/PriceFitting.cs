using System.Collections;
using Content.Tables;

namespace Content.Plays;

/// <summary>
/// "fit-prices": plays the story to its end and prints for each payment the price that takes as long as it should. What is earned too soon
/// is taken away until then, and what is missing then is given, so the next price is found with an empty purse as well. Wood and planks
/// stay what they are.
/// </summary>
internal sealed class PriceFitting(IPlayStage stage)
{
    private const float Learning = 58, Playing = 36; // seconds from the mission's beginning to its last coin
    private const float Walking = 4; // metres a second, to where it is paid

    private static readonly int Learned = MissionTable.Named("spendArea_barn_big_door").Number; // by then he knows how guests are served

    private Mission? _mission;
    private double _begun;
    private PlaceValueNumberInt _given; // beyond what he has earned

    private double Now => stage.World.Clock.RealTime;

    private bool IsLearning => _mission!.Number < Learned;

    public static void Teach(PlayWords words) => words.Line("fit-prices", line =>
    {
        line.EndsAfter(0);
        return stage => new PriceFitting(stage).Play(line);
    });

    private IEnumerable Play(PlayLine line)
    {
        foreach (var frame in new Follower(stage, static _ => { }, line.Wrong).PlayThrough(MissionTable.All.Length))
        {
            Fit();
            yield return frame;
        }
        Tell();
    }

    private void Fit()
    {
        if (StoryWords.Story(stage) is not { CurrentTask.Target: var target, ObjectiveIndex: >= 0 and var index }) return;
        if (MissionTable.All.ElementAtOrDefault(index) is var mission && mission != _mission) Begin(mission);
        if (_mission is not { IsPayment: true } || target.IsCompleted || target.Resources is not { } price) return;
        if (!stage.World.Scenes.Current!.Container.Get<Provisions>().HasGuests) return; // what he brings along is all there is
        if (price.Find(static part => part.Currency.CurrencyType == CurrencyType.Money)?.RemainCost is not { } lacking) return;
        var seconds = IsLearning ? Learning : Playing;
        var left = seconds - (float)(Now - _begun) - WayToPrice() / Walking;
        if (left <= 0 && lacking > 0) Give(lacking);
        else if (left > 0 && lacking <= 0 && !IsLearning) Give(-(int)(1 + CoinsOf(_mission) * left / seconds));
    }

    private void Begin(Mission? mission)
    {
        Tell();
        _mission = mission;
        _begun = Now;
        _given = 0;
    }

    /// <summary>Those that nothing was done about are right as they are.</summary>
    private void Tell()
    {
        if (_given != 0) stage.Print($"price {_mission} {CoinsOf(_mission!) - _given}");
    }

    private void Give(PlaceValueNumberInt coins)
    {
        var purse = stage.World.Container.Get<IGameResourcesService>();
        var before = purse.GetCount(CurrencyType.Money);
        purse.SetResource(new(CurrencyType.Money, MathPV.Max(before + coins, 0)));
        _given += purse.GetCount(CurrencyType.Money) - before;
    }

    private static int CoinsOf(Mission mission) => mission.Price.FirstOrDefault(static part => part.Currency == CurrencyType.Money).Amount;

    private float WayToPrice() =>
        stage.World.Find<SpendArea>(area => area.UniqueID == _mission!.Name) is { } area ? new Legs(stage).DistanceTo(area.Object.Position) : 0;
}
