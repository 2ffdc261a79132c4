using Content.Horses;
using Content.Tables;

namespace Content.Missions;

/// <summary>
/// Stars, sure drops and horses come once, and every owner trusts its own record. So what done missions and paid prices prove
/// is the least that the player has. It only raises, without show or reward, and leaves sound records alone, also after a kill.
/// </summary>
internal sealed class ProgressFloor(
    World world,
    RecordStore store,
    ISaveService saves,
    ISaveConfiguration keys,
    Story story,
    Prices prices,
    NamedHorses horses,
    HorseStyles looks,
    ITaskService tasks,
    IResourceSpendingService spending,
    IPlayerLevelService level,
    IStableService stable,
    IGameResourcesService wallet) : IProgressFloor
{
    private IEnumerable<Mission> Done => MissionTable.All.Where(IsDone);

    private static IEnumerable<Mission> Payments => MissionTable.All.Where(static mission => mission.IsPayment);

    private Mission? Running => Array.Find(MissionTable.All, mission => !IsDone(mission));

    public void Raise()
    {
        if (store.WasLost(keys.SaveConfig.TasksSavePath)) RaiseStory();
        RaiseScenes();
        RaiseHorses();
        RaiseFamily();
        if (store.WasLost(GameResourcesService.SaveKey)) RaiseWallet(); // a sound one is never filled up: feed and saws spend, too
    }

    /// <summary>What is cleared, paid, built and hired, and the stars for it.</summary>
    public void RaiseScenes()
    {
        foreach (var mission in Done.Where(mission => mission.Kind == MissionKind.BreakItems)) RaiseClearing(mission);
        var stars = Done.Except(Payments).Sum(mission => mission.Stars) + StarsOfFences();
        foreach (var place in Payments.GroupBy(payment => (payment.Scene, Name: story.PlaceOf(payment))))
            stars += RaisePlace(place.Key.Scene, place.Key.Name, [.. place]);
        RaiseStars(stars);
    }

    /// <summary>The horse corner, and the gift horses if the stable is lost.</summary>
    public void RaiseHorses()
    {
        var areAllLost = store.WasLost(keys.SaveConfig.StableSavePath) && stable.GetHorsesCount() == 0;
        foreach (var choice in MissionTable.All.Where(mission => mission.Kind == MissionKind.PurchaseHorse)) RaiseCorner(choice, areAllLost);
        if (!areAllLost) return;
        foreach (var mission in Done) GiveHorseOf(mission);
    }

    /// <summary>A stable of earlier days does not say who is family.</summary>
    private void RaiseFamily()
    {
        var all = stable.GetAllHorses();
        if (Array.Exists(all, horse => horse.Personal.HorseType.HasFlag(HorseType.Family))) return;
        foreach (var look in looks.OfFamily)
            if (Array.Find(all, look.IsLookOf) is { } friend) stable.WelcomeToFamily(friend.UniqueID);
    }

    /// <summary>The horse that a mission gives, if any.</summary>
    public void GiveHorseOf(Mission mission)
    {
        if (mission.Gives(GiftKind.Horse) is not { } name) return;
        if (name != nameof(horses.Clover)) stable.AddHorse(horses.Find(name));
        else if (stable.GetStablesSpotsSaveData().SpecialSpotState != SpecialSpotState.Full)
        {
            stable.AddHorse(horses.Clover, HorseType.Mother);
            stable.SetSpecialStablesSpotsStateSaveData(SpecialSpotState.Full);
        }
        Tell($"{name} is in the stable");
    }

    /// <summary>What nobody can come this far without getting, less all that has been paid.</summary>
    public void RaiseWallet()
    {
        var gains = Done.SelectMany(mission => mission.SureDrops).Concat(DropsOfRunningClearing()).Concat(Finds());
        foreach (var gained in gains.GroupBy(gain => gain.Currency, gain => gain.Amount))
        {
            PlaceValueNumberInt least = gained.Sum();
            foreach (var payment in Payments) least -= spending.GetSpentResourceAmount(payment.Name, gained.Key);
            if (least <= wallet.GetCount(gained.Key)) continue;
            wallet.SetResource(new(gained.Key, least));
            Tell($"the wallet holds {least} {gained.Key}");
        }
    }

    private bool IsDone(Mission mission) => tasks.ContainsTask(mission.Id);

    /// <summary>
    /// A price appears when the mission before it is done, so the story has come at least that far. To tell it anew would not
    /// work: helpers do the errands of the first missions by now. Only payments can be made ahead of their turn.
    /// </summary>
    private void RaiseStory()
    {
        var openers = Payments.Where(payment => spending.IsUnlockedSpendArea(payment.Name)).Select(payment => payment.Opener);
        var last = openers.Where(opener => opener is { IsPayment: false }).MaxBy(opener => opener!.Number);
        if (last == null || IsDone(last)) return;
        foreach (var mission in MissionTable.All[..last.Number]) tasks.FulfilTask(RecordKeys.Story, mission.Id);
        Tell($"the story is done up to {last}");
    }

    private void RaiseClearing(Mission mission)
    {
        if (saves.Load<BreakableGroup.SaveData>(mission.Id).IsBroke) return;
        saves.Save(mission.Id, new BreakableGroup.SaveData { IsBroke = true, BrokenItemsCount = mission.Amount });
        Tell($"{mission} is cleared");
    }

    /// <summary>Gives the stars that the place has brought by now.</summary>
    private int RaisePlace(LevelEnum scene, string place, Mission[] payments)
    {
        var isHelper = HelperRow.Find(scene, place) != null;
        var key = isHelper ? RecordKeys.Place(scene, place) : RecordKeys.Builder(scene, place);
        var helper = isHelper ? saves.Load<AssistantSpawner.SaveData>(key) : null;
        var standing = helper != null ? LevelOf(helper) : LevelOf(saves.Load<PlaceBuilder.SaveData>(key));
        var proven = Math.Clamp(standing, Array.FindLastIndex(payments, HasBuilt) + 1, payments.Length);
        foreach (var payment in payments[..proven]) RaisePayment(payment);
        if (proven > standing)
        {
            if (isHelper) saves.Save(key, new AssistantSpawner.SaveData { IsPurchased = true });
            else saves.Save(key, new PlaceBuilder.SaveData { IsPlaced = true, Level = proven });
            Tell($"{place} stands at level {proven}");
        }
        return helper is { IsAsking: true } ? 0 : payments[..proven].Sum(payment => payment.Stars); // a helper's come with the choice
    }

    private static int LevelOf(AssistantSpawner.SaveData helper) => helper.IsPurchased ? 1 : 0;

    private static int LevelOf(PlaceBuilder.SaveData place) => place.IsPlaced ? place.Level : 0;

    /// <summary>A price that is paid and still lies on the ground was cut short by a kill. Its scene will build it, with its stars.</summary>
    private bool HasBuilt(Mission payment) => spending.IsCompletedSpendArea(prices[payment]) ? !spending.IsEnabledSpendArea(payment.Name) : IsDone(payment);

    private void RaisePayment(Mission payment)
    {
        if (spending.IsCompletedSpendArea(prices[payment]) && !spending.IsEnabledSpendArea(payment.Name)) return;
        spending.SetUnlockedSpendArea(payment.Name, true);
        spending.SetEnableSpendArea(payment.Name, false);
        foreach (var (currency, amount) in payment.Price)
            spending.AddResource(payment.Name, currency, MathPV.Max(0, amount - spending.GetSpentResourceAmount(payment.Name, currency)));
        Tell($"{payment} is paid");
    }

    /// <summary>They come one by one, before their mission is done.</summary>
    private int StarsOfFences() => Running is { } mission && story[mission.Id] is HorseJumpOrderObjective jumps
        ? Math.Min(saves.Load<HorseJumpOrderTaskTarget.SaveData>(mission.Id).PassedObstacles.Count, mission.Amount) * jumps.XpPerStep
        : 0;

    private void RaiseStars(int least)
    {
        var stored = saves.Load<PlayerLevelSaveData>(keys.SaveConfig.PlayerLevelSavePath);
        var missing = least - stored.Stars - stored.BufferStars;
        if (missing <= 0) return;
        level.AddStars(missing + stored.BufferStars);
        if (!stored.IsRewardDue) level.MarkRewarded(level.GetLevel());
        Tell($"the stars are {least}");
    }

    private void RaiseCorner(Mission choice, bool areAllLost)
    {
        var key = story.PlaceOf(choice);
        var corner = saves.Load<HorsePurchaseSpot.SaveData>(key);
        var before = MissionTable.All[choice.Number - 2];
        var isOpen = corner.IsConditionPassed || IsDone(before);
        var hasChosen = !areAllLost && (corner.IsPurchased || store.WasLost(key) && IsDone(choice));
        if (isOpen == corner.IsConditionPassed && hasChosen == corner.IsPurchased) return;
        saves.Save(key, new HorsePurchaseSpot.SaveData { IsConditionPassed = isOpen, IsPurchased = hasChosen });
        Tell(hasChosen ? "the first horse is chosen" : "the horse corner is open");
    }

    /// <summary>In full as soon as it is begun: the next price counts on all of it.</summary>
    private IEnumerable<(CurrencyType Currency, int Amount)> DropsOfRunningClearing() =>
        Running is { Kind: MissionKind.BreakItems } mission && saves.Load<BreakableGroup.SaveData>(mission.Id).BrokenItemsCount > 0 ? mission.SureDrops : [];

    /// <summary>What lies in the world only once, such as the barn key.</summary>
    private IEnumerable<(CurrencyType Currency, int Amount)> Finds()
    {
        foreach (var mission in MissionTable.All.Where(mission => mission.Kind == MissionKind.SearchResource))
        {
            var currency = mission.Target<CurrencyType>();
            var isTaken = saves.Load<ResourcePlacement.SaveData>(story.PlaceOf(mission)).IsCollected
                || Done.Any(one => one.Kind == MissionKind.TakeUpResource && one.Target<CurrencyType>() == currency);
            if (isTaken) yield return (currency, mission.Amount);
        }
    }

    private void Tell(string what) => world.Log.Info($"[Floor] Raised to what the other records prove: {what}.");
}
