using Content.Missions;
using Content.Tables;

namespace Content.Plays;

/// <summary>What the player owns, and what the story says that he must own.</summary>
internal sealed class Books(World world)
{
    private readonly Container _game = world.Container;

    private IResourceSpendingService Spending => _game.Get<IResourceSpendingService>();

    public int Missions => MissionTable.All.Count(mission => _game.Get<ITaskService>().ContainsTask(mission.Id));

    /// <summary>One entry for each thing that a kill must leave as it is. What is paid into a price still counts.</summary>
    public string[] Holdings =>
    [
        .. Enum.GetValues<CurrencyType>().Where(static currency => currency != CurrencyType.None).Select(currency => $"{Worth(currency)} {currency}"),
        .. _game.Get<IStableService>().GetAllHorses().Select(static horse => $"{horse.Personal.Name} ({horse.UniqueID})"),
    ];

    /// <summary>For a game that is at rest.</summary>
    public IEnumerable<string> FindFaults()
    {
        var stars = _game.Get<IPlayerLevelService>().GetStars();
        var earned = MissionTable.All.Where(HasBroughtStars).Sum(static mission => mission.Stars);
        var isJumping = world.Find<TaskLoader>()?.CurrentTask?.Objective is HorseJumpOrderObjective; // those stars come fence by fence
        if (stars != earned && !isJumping) yield return $"{stars} stars in place of {earned}";
        var isAtThePen = world.Find<BreedingSpot>() != null; // a pair that was chosen elsewhere waits until he comes
        foreach (var horse in _game.Get<IStableService>().GetAllHorses())
            if (isAtThePen && horse.Personal.ActivityStatus == ActivityStatus.Breeding) yield return $"{horse.Personal.Name} locked in the pen";
        var paid = MissionTable.All.Count(mission => $"{mission.Scene}" == world.Scenes.Current!.Name && IsHire(mission) && IsPaid(mission));
        var hired = world.All<AssistantSpawner>().Count(static place => place.IsPlaced);
        var working = world.All<AssistantSpawner>().Sum(static place => place.AssistantFactory.AssistantWorldHolder.All<IActor>().Count);
        if (hired != paid || working != paid) yield return $"{paid} helpers paid for, {hired} hired and {working} at work";
    }

    private PlaceValueNumberInt Worth(CurrencyType currency) => MissionTable.All
        .Where(static mission => mission.IsPayment)
        .Aggregate(_game.Get<IGameResourcesService>().GetCount(currency), (sum, payment) => sum + Spending.GetSpentResourceAmount(payment.Name, currency));

    private bool HasBroughtStars(Mission mission) => mission switch
    {
        { IsPayment: true } => IsPaid(mission),
        { Kind: MissionKind.BreakItems } => _game.Get<ISaveService>().Load<BreakableGroup.SaveData>(mission.Id).IsBroke, // maybe ahead of its turn
        _ => _game.Get<ITaskService>().ContainsTask(mission.Id),
    };

    private bool IsHire(Mission mission) => mission.IsPayment && HelperRow.Find(mission.Scene, _game.Get<Story>().PlaceOf(mission)) != null;

    private bool IsPaid(Mission payment) => Spending.IsCompletedSpendArea(_game.Get<Prices>()[payment]);
}
