using System.Collections;
using Content.Horses;
using Content.Missions;
using Content.Scenes;
using Content.Tables;

namespace Content.Plays;

/// <summary>
/// Writes the records of a player who has done all missions before a certain one: what is cleared, paid, built and hired, his
/// stars and the horses that he was given. His purse stays as it is.
/// </summary>
internal sealed class StorySkip(Container game)
{
    private readonly ISaveService _saves = game.Get<ISaveService>();
    private readonly IStableService _stable = game.Get<IStableService>();
    private readonly Story _story = game.Get<Story>();

    /// <summary>The frames that it takes, until the rider stands in that scene.</summary>
    public static IEnumerable Play(IWorldStage stage, Mission next, LevelEnum scene)
    {
        var (world, game) = (stage.World, stage.World.Container);
        while (world.Scenes.Current == null || IsLoading()) yield return null;
        new StorySkip(game).To(next);
        var before = world.Scenes.Current;
        game.Get<ILevelsService>().LoadScene($"{scene}");
        while (world.Scenes.Current == before || IsLoading()) yield return null;

        bool IsLoading() => game.Get<SceneLoader>().LoadingState != LoadingState.FullLoaded;
    }

    private void To(Mission next)
    {
        var (tasks, level, stars) = (game.Get<ITaskService>(), game.Get<IPlayerLevelService>(), 0);
        foreach (var mission in MissionTable.All[..(next.Number - 1)].Where(mission => !tasks.ContainsTask(mission.Id)))
        {
            tasks.FulfilTask(MissionsPart.Player, mission.Id);
            Do(mission);
            stars += mission.Stars;
        }
        level.AddStars(stars);
        level.MarkRewarded();
    }

    private void Do(Mission mission)
    {
        var horses = game.Get<NamedHorses>();
        if (mission.Gives(GiftKind.Horse) is nameof(horses.Clover)) WelcomeToStables(horses.Clover);
        else if (mission.Gives(GiftKind.Horse) is { } name) _stable.AddHorse(horses.Find(name));
        switch (mission.Kind)
        {
            case MissionKind.BreakItems:
                _saves.Save(mission.Id, new BreakableGroup.SaveData { IsBroke = true, BrokenItemsCount = mission.Amount });
                break;
            case MissionKind.SpendArea when ToCome.Of(mission) == null:
                Pay(mission);
                break;
            case MissionKind.PurchaseHorse:
                _stable.ChangeDefaultHorse(_stable.AddHorse(horses.Mary));
                _saves.Save(PlaceOf(mission), new HorsePurchaseSpot.SaveData { IsConditionPassed = true, IsPurchased = true });
                break;
        }
    }

    private void WelcomeToStables(HorseData clover)
    {
        if (_stable.GetStablesSpotsSaveData().SpecialSpotState == SpecialSpotState.Full) return;
        _stable.AddHorse(clover, HorseType.Mother);
        _stable.SetSpecialStablesSpotsStateSaveData(SpecialSpotState.Full);
        _saves.Save(HorseIncomeFirstDonate.SaveKey, new HorseIncomeOnceSaveData { IsIncomeApplied = true });
    }

    private void Pay(Mission payment)
    {
        var (spending, place) = (game.Get<IResourceSpendingService>(), PlaceOf(payment));
        spending.SetUnlockedSpendArea(payment.Name, true);
        spending.SetEnableSpendArea(payment.Name, false);
        foreach (var (currency, amount) in payment.Price)
            spending.AddResource(payment.Name, currency, amount - spending.GetSpentResourceAmount(payment.Name, currency));
        if (HelperRow.Find(payment.Scene, place) != null)
        {
            _saves.Save(RecordKeys.Place(payment.Scene, place), new AssistantSpawner.SaveData { IsPurchased = true });
            return;
        }
        if (payment.Scene == LevelEnum.Stables)
        {
            _saves.Save(payment.Id, new BreakableGroup.SaveData { IsBroke = true });
            _saves.Save(RecordKeys.Unlocked(payment.Scene, place), new PlaceBuilder.SaveData { IsPlaced = true });
        }
        var key = RecordKeys.Builder(payment.Scene, place);
        var built = _saves.Load<PlaceBuilder.SaveData>(key);
        _saves.Save(key, new PlaceBuilder.SaveData { IsPlaced = true, Level = built.IsPlaced ? built.Level + 1 : 1 });
    }

    private string PlaceOf(Mission mission) => _story.SpotOf(mission)?.Place.Name ?? throw mission.Line.Wrong("it has no spot in the plan");
}
