using System.Collections;
using Content.Horses;
using Content.Missions;
using Content.Tables;

namespace Content.Plays;

/// <summary>
/// Writes the records of a player who has done all missions before a certain one: what is cleared, paid, built and hired, his
/// stars, the horses that he was given, and a purse that holds at least what the next missions count on.
/// </summary>
internal sealed class StorySkip(Container game)
{
    private readonly ISaveService _saves = game.Get<ISaveService>();
    private readonly IStableService _stable = game.Get<IStableService>();
    private readonly Story _story = game.Get<Story>();

    /// <summary>The frames that it takes, until the rider stands in that scene.</summary>
    public static IEnumerable Play(IWorldStage stage, Mission next, LevelEnum scene)
    {
        var world = stage.World;
        var game = stage.World.Container;
        while (world.Scenes.Current == null || IsLoading()) yield return null;
        new StorySkip(game).To(next);
        var before = world.Scenes.Current;
        game.Get<ILevelsService>().LoadScene($"{scene}");
        game.Get<ISaveService>().Delete(RideSaveData.Key); // he arrives on foot, and his horse is at home
        while (world.Scenes.Current == before || IsLoading()) yield return null;

        bool IsLoading() => game.Get<SceneLoader>().LoadingState != LoadingState.FullLoaded;
    }

    private void To(Mission next)
    {
        var tasks = game.Get<ITaskService>();
        var floor = game.Make<ProgressFloor>();
        foreach (var mission in MissionTable.All[..(next.Number - 1)].Where(mission => !tasks.ContainsTask(mission.Id)))
        {
            tasks.FulfilTask(RecordKeys.Story, mission.Id);
            floor.GiveHorseOf(mission);
            Do(mission);
        }
        foreach (var place in PlaceRow.All)
        {
            _saves.Delete(RecordKeys.Stock(place.Id));
            _saves.Delete(RecordKeys.Product(place.Id));
        }
        if (next.Number > MissionTable.Giving(GiftKind.Button, "Shop").Number + 1) Learn("tut_shop_button");
        floor.RaiseScenes();
        RegisterPens();
        floor.RaiseHorses();
        floor.RaiseWallet();
        game.Get<IGameResourcesService>().AddResource(new(CurrencyType.Money, 0)); // a purse that was never stored would count as lost
        var level = game.Get<IPlayerLevelService>();
        level.MarkRewarded(level.GetLevel());
    }

    /// <summary>No mission brings that lesson: it comes at the first pause.</summary>
    private void Learn(string lesson)
    {
        var had = game.Get<ITutorialService>();
        foreach (var step in Lessons.Find(lesson)!)
            if (!had.IsCompletedScenario(step)) had.CompleteScenario(step);
    }

    /// <summary>A pen is known from the first visit after it was built, which has been left out here.</summary>
    private void RegisterPens()
    {
        foreach (var pen in PlaceRow.All.Where(static place => place.Kind == PlaceKind.FoalPen))
            if (_saves.Load<PlaceBuilder.SaveData>(RecordKeys.Builder(pen.Scene, pen.Name)).IsPlaced)
                game.Get<IBreedingService>().RegisterBreedingSpot(pen.Name);
    }

    /// <summary>What does not follow from the mission being done.</summary>
    private void Do(Mission mission)
    {
        var horses = game.Get<NamedHorses>();
        if (mission.Gives(GiftKind.Horse) is nameof(horses.Clover))
            _saves.Save(HorseIncomeFirstDonate.SaveKey, new HorseIncomeOnceSaveData { IsIncomeApplied = true });
        switch (mission.Kind)
        {
            case MissionKind.SpendArea when mission.Scene == LevelEnum.Stables:
                _saves.Save(mission.Id, new BreakableGroup.SaveData { IsBroke = true });
                _saves.Save(RecordKeys.Unlocked(mission.Scene, _story.PlaceOf(mission)), new PlaceBuilder.SaveData { IsPlaced = true });
                break;
            case MissionKind.PurchaseHorse:
                _stable.ChangeDefaultHorse(_stable.AddHorse(horses.Mary));
                _saves.Save(_story.PlaceOf(mission), new HorsePurchaseSpot.SaveData { IsConditionPassed = true, IsPurchased = true });
                break;
        }
    }
}
