/*
 * Runs the breeding pens, from two parents going in to their foal joining the stable.
 * StartBreeding marks the parents busy, stores them in the pen and runs a timer, whose completion
 * leads to CompleteBreeding. Pens live in _data, the last family of each in _families, and timers
 * in _timers under the pen's id. Initialize has to come first, since it loads both records and
 * runs the timers of pens that are still breeding.
 */
namespace GameCore.Gameplay.Breeding;

/// <remarks>Foals are asked for only when one is due: their coats take a while to be painted, and the start does not wait for that.</remarks>
internal sealed class BreedingService(
    BreedingServiceConfig config,
    IStableService stable,
    Lazy<FoalGenerator> foals,
    ISaveService saves,
    ISaveConfiguration configuration,
    IMessagingClient messages,
    ICompletedTasks tasks,
    UserTimeTracker clock,
    World world) : IBreedingService
{
    private const string NoSpot = "Breeding spot not found";
    private const string FamiliesKey = "families";

    private readonly Dictionary<string, SavableTimer> _timers = [];
    private BreedingSaveData _data = new();
    private BreedingSaveData _families = new(); // who was last in each pen: the parents are free as soon as their foal is born

    public void Initialize()
    {
        _data = saves.Load<BreedingSaveData>(configuration.SaveConfig.BreedingSavePath);
        _families = saves.Load<BreedingSaveData>(FamiliesKey);
        // Mending comes before the timers, so that IsBreeding is asked of pens that already agree
        // with the stable. Mend reports changes to the pens alone, which is what Save writes.
        if (BreedingMender.Mend(_data, stable, world.Log)) Save();
        foreach (var spot in _data.BreedingSpots.Values)
            if (spot.IsBreeding) RunTimer(spot);
    }

    public BreedingSpotSaveData RegisterBreedingSpot(string spotID)
    {
        if (TryGetBreedingSpotSaveData(spotID, out var spot)) return spot;
        _data.BreedingSpots.Add(spotID, spot = new() { UniqueID = spotID });
        Save();
        return spot;
    }

    public void StartBreeding(HorseSaveData first, HorseSaveData second)
    {
        if (FindFreeSpot() is { } spot) StartBreeding(spot.UniqueID, first, second);
        else world.Log.Error(NoSpot);
    }

    public void StartBreeding(string spotID, HorseSaveData first, HorseSaveData second)
    {
        // The pen must be in the record already; RegisterBreedingSpot adds it.
        var spot = _data.BreedingSpots[spotID];
        if (!spot.IsFree)
        {
            world.Log.Error(NoSpot);
            return;
        }
        stable.ChangeHorseActivity(first.UniqueID, ActivityStatus.Breeding);
        stable.ChangeHorseActivity(second.UniqueID, ActivityStatus.Breeding);
        (spot.FirstParentHorseID, spot.SecondParentHorseID) = (first.UniqueID, second.UniqueID);
        // The pen has to name both parents before the timer runs, because CompleteBreeding reads
        // them from it. The start message goes out before SkipTimer, so it comes ahead of the
        // completion message.
        Save();
        RunTimer(spot);
        messages.Publish(new StartBreedingMessage(spotID, first.UniqueID, second.UniqueID));
        SkipTimer(spotID); // nobody waits for a foal: it is there when this call returns
    }

    public void SkipAllTimers()
    {
        // A timer stays in _timers after its end, but its handler from RunTimer is gone by then,
        // so completing it again makes no second foal.
        foreach (var timer in _timers.Values) timer.Complete();
    }

    public void SkipTimer(string spotID)
    {
        if (TryGetTimer(spotID, out var timer)) timer.Complete();
        else world.Log.Error($"[BreedingService] The timer has not been found for the breeding spot {spotID}.");
    }

    public void RemoveParentsFromSpot(string spotID)
    {
        var spot = _data.BreedingSpots[spotID];
        Release(spot.FirstParentHorseID);
        Release(spot.SecondParentHorseID);
        spot.FirstParentHorseID = spot.SecondParentHorseID = null;
        Save();
    }

    public void RemoveChildFromSpot(string spotID)
    {
        _data.BreedingSpots[spotID].ChildHorseID = null;
        Save();
    }

    public bool TryGetBreedingSpotSaveData(string spotID, [NotNullWhen(true)] out BreedingSpotSaveData? spot) =>
        _data.BreedingSpots.TryGetValue(spotID, out spot);

    /// <summary>
    /// Reads _families, so it still answers once the pen has been emptied. Only the last foal of
    /// each pen is known: the next one overwrites the entry, and the older foal then gets an empty
    /// list.
    /// </summary>
    public IReadOnlyList<string> GetParents(string foalID)
    {
        foreach (var family in _families.BreedingSpots.Values)
            if (family.ChildHorseID == foalID) return [family.FirstParentHorseID!, family.SecondParentHorseID!];
        return [];
    }

    public bool TryGetTimer(string spotID, [NotNullWhen(true)] out SavableTimer? timer) => _timers.TryGetValue(spotID, out timer);

    public bool TryGetTimerByHorse(string horseID, [NotNullWhen(true)] out SavableTimer? timer)
    {
        // The keys of _timers are ids of pens in _data, so the lookup holds. A finished timer is
        // found too, as long as its pen names the parent.
        foreach (var spotID in _timers.Keys)
            if (_data.BreedingSpots[spotID].HasParent(horseID)) return TryGetTimer(spotID, out timer);
        timer = null;
        return false;
    }

    public bool ContainsBreedingSpot(string spotID) => _data.BreedingSpots.ContainsKey(spotID);

    public bool IsHasBreedingSpot() => _data.BreedingSpots.Count > 0;

    public bool IsHasFreeBreedingSpot() => FindFreeSpot() != null;

    public bool IsTutorialCompleted() => config.TutorialObjective is { } mission && tasks.ContainsTask(mission);

    private BreedingSpotSaveData? FindFreeSpot()
    {
        foreach (var spot in _data.BreedingSpots.Values)
            if (spot.IsFree) return spot;
        return null;
    }

    /// <summary>
    /// Reuses the pen's timer, stopped first because Start refuses while it is running. A saved
    /// countdown is taken up again in place of a full new one.
    /// </summary>
    private void RunTimer(BreedingSpotSaveData spot)
    {
        if (TryGetTimer(spot.UniqueID, out var timer)) timer.Stop();
        else _timers.Add(spot.UniqueID, timer = new(saves, messages, $"{spot.UniqueID}_timer", clock));
        timer.OnComplete += OnComplete;
        if (timer.HasSavedTimer()) timer.StartSavedTimer();
        else timer.Start(config.BreedingDurationSeconds, ignoreTimeScale: true);

        void OnComplete(Timer completed, TimeSpan left)
        {
            // The timer serves the next breeding as well; a handler left on it would then run
            // CompleteBreeding twice and add two foals.
            completed.OnComplete -= OnComplete;
            CompleteBreeding(spot);
        }
    }

    private void CompleteBreeding(BreedingSpotSaveData spot)
    {
        if (!stable.TryGetHorse(spot.FirstParentHorseID, out var first) || !stable.TryGetHorse(spot.SecondParentHorseID, out var second))
        {
            // Frees the parent that is still there and empties the pen; no foal is made and no
            // completion message goes out.
            RemoveParentsFromSpot(spot.UniqueID); // one has left the stable meanwhile
            return;
        }
        // AddHorse gives the foal's id, so the stable has the foal before the pen, the family or
        // the message names it. The parents stay in the pen here; RemoveParentsFromSpot is what
        // frees them.
        spot.ChildHorseID = stable.AddHorse(foals.Value.Generate(first, second));
        Save();
        _families.BreedingSpots[spot.UniqueID] = new()
        {
            UniqueID = spot.UniqueID,
            FirstParentHorseID = first.UniqueID,
            SecondParentHorseID = second.UniqueID,
            ChildHorseID = spot.ChildHorseID,
        };
        saves.Save(FamiliesKey, _families);
        messages.Publish(new CompleteBreedingMessage(spot.UniqueID, spot.ChildHorseID));
    }

    private void Release(string? parentID)
    {
        // A parent that has taken up another activity keeps it.
        if (stable.GetHorseOrDefault(parentID) is { Personal.ActivityStatus: ActivityStatus.Breeding } parent)
            stable.ChangeHorseActivity(parent.UniqueID, ActivityStatus.Stable);
    }

    private void Save() => saves.Save(configuration.SaveConfig.BreedingSavePath, _data);
}
