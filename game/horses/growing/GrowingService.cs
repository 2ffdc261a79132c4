/*
 * Leads horses from Growing_0 to Grown, with a saved record for each and an entry in _timers only
 * while a stage is being waited for. RunTimer starts the timer, its completion calls MoveOn, and
 * that restarts it for a later stage or ends in Finish. StartGrowing completes all stages within
 * its own call, so real waiting is left to horses that Initialize finds unfinished in the save. A
 * Grown horse keeps its record until CompleteGrowing makes it Adult. Initialize must come first,
 * since it replaces _data.
 */
namespace GameCore.Gameplay.Breeding;

internal sealed class GrowingService(
    ISaveService saves,
    ISaveConfiguration configuration,
    IMessagingClient messages,
    ICompletedTasks tasks,
    UserTimeTracker clock,
    IStableService stable,
    GrowingServiceConfig config,
    World world) : IGrowingService
{
    private readonly Dictionary<string, SavableTimer> _timers = []; // by horse
    private GrowingSaveData _data = new();

    public void Initialize()
    {
        _data = saves.Load<GrowingSaveData>(configuration.SaveConfig.GrowingSavePath);
        Mend();
        // Grown horses only wait for CompleteGrowing and get no timer. RunTimer may end in Finish,
        // which leaves the records alone, so the keys can be walked without a copy.
        foreach (var horseID in _data.GrowingHorses.Keys)
            if (StageOf(horseID) < GrownStage.Grown) RunTimer(horseID);
    }

    public void StartGrowing(string horseID, string growRuleID)
    {
        if (_data.GrowingHorses.ContainsKey(horseID))
        {
            world.Log.Error("The horse has been already growing!");
            return;
        }
        if (config.GrowRules.GetRuleOrDefault(growRuleID) == null)
        {
            world.Log.Error($"The rule {growRuleID} could not be found!");
            return;
        }
        // Stage and record must both be in place before RunTimer, which reads the rule from the
        // record and picks the transition by the stage.
        stable.GrowUpHorse(horseID, GrownStage.Growing_0);
        AddRecord(horseID, growRuleID);
        RunTimer(horseID);
        SkipAllStages(horseID);
    }

    public void CompleteGrowing(string horseID)
    {
        if (!_data.GrowingHorses.ContainsKey(horseID))
        {
            world.Log.Error("The horse hasn't been growing yet!");
            return;
        }
        stable.GrowUpHorse(horseID, GrownStage.Adult);
        RemoveRecord(horseID);
        messages.Publish(new CompleteGrowingMessage(horseID));
    }

    public void SkipAllTimers(bool isRecursively)
    {
        // Works on a copy of the keys, because a skip that ends the growth removes its entry from
        // _timers.
        foreach (var horseID in _timers.Keys.ToArray()) SkipTimer(horseID, isRecursively);
    }

    public void SkipTimer(string horseID, bool isRecursively)
    {
        if (!TryGetTimer(horseID, out var timer)) world.Log.Error($"[Growing Service] The horse timer {horseID} has not been found!");
        else if (isRecursively) SkipAllStages(horseID);
        else timer.Complete();
    }

    public bool TryGetTimer(string horseID, [NotNullWhen(true)] out SavableTimer? timer) => _timers.TryGetValue(horseID, out timer);

    public bool IsTutorialCompleted() => config.TutorialObjective is { } mission && tasks.ContainsTask(mission);

    /// <summary>Exactly those horses have a record whose stage says that they have begun to grow and are not yet at home.</summary>
    private void Mend()
    {
        _data.GrowingHorses ??= new();
        foreach (var (horseID, record) in _data.GrowingHorses.ToArray())
            if (record == null || !IsUnderWay(horseID)) RemoveRecord(horseID);
        foreach (var horse in stable.GetAllHorses())
            if (IsUnderWay(horse.UniqueID) && !_data.GrowingHorses.ContainsKey(horse.UniqueID)) AddRecord(horse.UniqueID, config.GrowRules.Rules[0].UniqueID);

        // Grown (200) still counts; Child (1) and Adult (300) do not, nor does a horse that the
        // stable no longer has, which reads as None (0).
        bool IsUnderWay(string horseID) => StageOf(horseID) is >= GrownStage.Growing_0 and < GrownStage.Adult;
    }

    /// <summary>
    /// Until the last stage MoveOn restarts the same timer and the loop completes it again; then
    /// Finish takes it out of _timers, which ends the loop.
    /// </summary>
    private void SkipAllStages(string horseID)
    {
        while (TryGetTimer(horseID, out var timer)) timer.Complete();
    }

    private void RunTimer(string horseID)
    {
        // Without a rule, or a transition from this stage, there is nothing to wait for and the
        // horse is grown at once.
        if (RuleOf(horseID)?.GetTransitionOrDefault(StageOf(horseID)) is not { } link)
        {
            Finish(horseID);
            return;
        }
        var timer = _timers[horseID] = new(saves, messages, TimerKeyOf(horseID), clock);
        timer.OnComplete += (_, _) => MoveOn(horseID, timer);
        if (timer.HasSavedTimer()) timer.StartSavedTimer();
        else timer.Start(link.TransitionDurationSeconds, ignoreTimeScale: true);
    }

    /// <summary>Each stage is counted from the end of the one before: a foal catches up with the time that it was left alone, and a skip saves time.</summary>
    private void MoveOn(string horseID, SavableTimer timer)
    {
        var rule = RuleOf(horseID)!;
        var now = clock.CurrentDateTime;
        // With two waits of 60 seconds left and a timer that ended 90 seconds ago, end goes from
        // now - 90 to now - 30, which is passed over, then to now + 30: the horse takes the stage
        // of that second link and waits 30 seconds. A timer completed early counts from now, so
        // the next wait is a full one.
        var end = timer.EndDayTime < now ? timer.EndDayTime : now;
        for (var link = rule.GetWaitAfter(StageOf(horseID)); link != null; link = rule.GetWaitAfter(link.Stage))
        {
            end = end.AddSeconds(link.TransitionDurationSeconds);
            if (now >= end) continue;
            stable.GrowUpHorse(horseID, link.Stage);
            timer.Start((int)(end - now).TotalSeconds, ignoreTimeScale: true);
            return;
        }
        Finish(horseID);
    }

    /// <summary>
    /// Keeps the record, which CompleteGrowing still asks for. The horse may have left the stable,
    /// hence the check.
    /// </summary>
    private void Finish(string horseID)
    {
        DropTimer(horseID);
        if (stable.ContainsHorse(horseID)) stable.GrowUpHorse(horseID, GrownStage.Grown);
    }

    private void AddRecord(string horseID, string ruleID)
    {
        _data.GrowingHorses.Add(horseID, new() { HorseUniqueID = horseID, GrowRuleUniqueID = ruleID });
        Save();
    }

    private void RemoveRecord(string horseID)
    {
        DropTimer(horseID);
        _data.GrowingHorses.Remove(horseID);
        Save();
    }

    /// <summary>With its record, or every foal would leave a file behind.</summary>
    private void DropTimer(string horseID)
    {
        if (_timers.Remove(horseID, out var timer)) timer.Stop();
        saves.Delete(TimerKeyOf(horseID));
    }

    private static string TimerKeyOf(string horseID) => $"{horseID}_timer";

    private GrownStage StageOf(string horseID) => stable.GetHorseOrDefault(horseID)?.Personal.GrownStage ?? GrownStage.None;

    private GrowRuleData? RuleOf(string horseID) => config.GrowRules.GetRuleOrDefault(_data.GrowingHorses[horseID].GrowRuleUniqueID);

    private void Save() => saves.Save(configuration.SaveConfig.GrowingSavePath, _data);
}
