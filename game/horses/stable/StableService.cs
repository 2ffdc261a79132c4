/*
 * Keeps three records: the stable, the horse ridden last and the rarities that foals have grown up
 * to be. Initialize loads them and must run before other calls, since it replaces the empty ones.
 * A change finds the live horse, alters it, writes the whole stable through Save and, where others
 * need to know, publishes a message after that. ChangeDefaultHorse keeps the ridden horse's id and
 * its Riding activity in step, so RemoveHorse and ChangeHorseActivity go through it to dismount.
 */
namespace GameCore.Gameplay.Breeding;

internal sealed class StableService(
    HorseStateIconsConfig icons, ISaveService saves, ISaveConfiguration configuration, IMessagingClient messages, World world) : IStableService
{
    /// <summary>
    /// Keys of the two small records, which are stored apart from the stable.
    /// </summary>
    private const string LastMountKey = "last_mount", RaisedKey = "raised_rarities";

    private StableSaveData _data = new();
    private LastMountSaveData _lastMount = new();
    private RaisedRaritiesSaveData _raised = new();

    public void Initialize()
    {
        _data = saves.Load<StableSaveData>(configuration.SaveConfig.StableSavePath);
        _lastMount = saves.Load<LastMountSaveData>(LastMountKey);
        _raised = saves.Load<RaisedRaritiesSaveData>(RaisedKey);
        // Mending comes before counting, because Count reads parts that may be null in a damaged
        // record.
        if (StableMender.Mend(_data, world.Log)) Save();
        foreach (var horse in _data.Horses.Values) Count(horse); // also those from before anybody counted
    }

    public string AddHorse(HorseData horse, HorseType type = HorseType.Base)
    {
        // Family is added only if the caller left the type at Base; another type is taken as
        // given.
        if (horse.IsFamily && type == HorseType.Base) type |= HorseType.Family;
        // The income time starts now, since the zero date would mark a horse that earns nothing.
        var parts = new HorseParams(
            new() { Name = horse.Name, HorseType = type, GrownStage = horse.GrownStage },
            new() { Level = horse.Level, Stars = horse.Stars, Rarity = horse.RarityData.Rarity },
            new()
            {
                Stats = horse.StatData.ToHorseStats(isCeil: false, world.Chance),
                Modifiers = [.. horse.StatModifiers.Select(modifier => modifier.UniqueID)],
            },
            new(), new(), new(), new(), new() { LastIncomeTime = world.Clock.UtcNow });
        HorseMaterialDefinition.Transfer(horse.StyleData.MaterialDefinition, parts.Material);
        HorseMeshDefinition.Transfer(horse.StyleData.MeshDefinition, parts.Mesh);
        HorseAccessoryDefinition.Transfer(horse.StyleData.AccessoryDefinition, parts.Accessory);
        HorseVFXDefinition.Transfer(horse.StyleData.VFXDefinition, parts.VFX);
        return AddHorse(parts);
    }

    public string AddHorse(HorseParams horse)
    {
        var id = Guid.NewGuid().ToString();
        _data.Horses.Add(id, new HorseSaveData
        {
            UniqueID = id,
            Personal = horse.Personal,
            Rarity = horse.Rarity,
            Stat = horse.Stat,
            Material = horse.Material,
            Mesh = horse.Mesh,
            Accessory = horse.Accessory,
            VFX = horse.VFX,
            Time = horse.Time,
        });
        // Stored before it is announced, so whoever hears the message can already look the horse
        // up.
        Save();
        messages.Publish(new AddNewHorseMessage(id));
        return id;
    }

    public void RemoveHorse(string? id)
    {
        if (!ContainsHorse(id))
        {
            world.Log.Error("The horse doesn't exist");
            return;
        }
        // Dismounts while the horse is still here. Otherwise the default id would name a missing
        // horse, and TryGetDefaultHorse would throw.
        if (id == _data.DefaultHorseUniqueID) ChangeDefaultHorse(null);
        _data.Horses.Remove(id);
        Save();
        messages.Publish(new RemoveHorseMessage(id));
    }

    public void ChangeDefaultHorse(string? id)
    {
        if (HasDefaultHorse() && id == _data.DefaultHorseUniqueID) return;
        if (GetHorseOrDefault(_data.DefaultHorseUniqueID) is { } old) old.Personal.ActivityStatus = ActivityStatus.Stable;
        if (GetHorseOrDefault(id) is { } next) next.Personal.ActivityStatus = ActivityStatus.Riding;
        // Must run before the default id is overwritten, as it reads the old one. If A is ridden
        // and id is null, A is remembered; if nobody was ridden either, the earlier memory stays.
        _lastMount.HorseUniqueID = id ?? _data.DefaultHorseUniqueID ?? _lastMount.HorseUniqueID;
        saves.Save(LastMountKey, _lastMount);
        _data.DefaultHorseUniqueID = id;
        Save();
        messages.Publish(new ChangeDefaultHorseMessage(id));
    }

    public void ChangeHorseType(string id, HorseType type)
    {
        Known(id).Personal.HorseType = type;
        Save();
    }

    public void WelcomeHorse(string id)
    {
        // Clears this one flag and keeps the rest: Purchased with Expected becomes Purchased.
        Known(id).Personal.HorseType &= ~HorseType.Expected;
        Save();
        messages.Publish(new WelcomeHorseMessage(id));
    }

    public void WelcomeToFamily(string id)
    {
        Known(id).Personal.HorseType |= HorseType.Family;
        Save();
    }

    public void ChangeHorseName(string id, string name)
    {
        Known(id).Personal.Name = name;
        Save();
    }

    public void ChangeHorseActivity(string id, ActivityStatus activity)
    {
        var horse = Known(id);
        // Dismounting sets the horse's activity to Stable, so it has to happen before the new
        // activity is written.
        if (id == _data.DefaultHorseUniqueID) ChangeDefaultHorse(null);
        horse.Personal.ActivityStatus = activity;
        Save();
    }

    public void GrowUpHorse(string id, GrownStage stage)
    {
        var horse = Known(id);
        // Stages only go up; the same stage again is refused and logged.
        if (horse.Personal.GrownStage >= stage)
        {
            world.Log.Error("The horse is already growing up");
            return;
        }
        horse.Personal.GrownStage = stage;
        Save();
        // Needs the new stage, because only an arrived horse counts. A RaisedRarityMessage
        // therefore goes out before the GrowUpHorseMessage.
        Count(horse);
        messages.Publish(new GrowUpHorseMessage(id));
    }

    public void LevelUpHorse(string id, int level, long totalExperience)
    {
        var horse = Known(id);
        // Experience must truly rise: going from 100 to 100 is refused, even with a higher level.
        if (horse.Rarity.TotalExperience >= totalExperience)
        {
            world.Log.Error("You have to increase the horse experience");
            return;
        }
        horse.Rarity.Level = level;
        horse.Rarity.TotalExperience = totalExperience;
        Save();
    }

    public void ChangeHorseRarity(string id, Rarity rarity)
    {
        var horse = Known(id);
        horse.Rarity.Rarity = rarity;
        Save();
        // A grown foal whose rarity changes counts for the new rarity as well; the old one stays
        // counted.
        Count(horse);
    }

    public void ChangeHorseStars(string id, int stars)
    {
        Known(id).Rarity.Stars = stars;
        Save();
    }

    public void ChangeHorseStats(string id, HorseStatSaveData? stats)
    {
        var horse = Known(id);
        // Null leaves the stats alone, but an unknown id has already thrown above.
        if (stats == null) return;
        // The given object itself becomes the record, so the caller's later changes to it would
        // reach the horse.
        horse.Stat = stats;
        Save();
    }

    public bool TryGetHorse(string? id, [NotNullWhen(true)] out HorseSaveData? horse) => (horse = GetHorseOrDefault(id)) != null;

    public bool TryGetDefaultHorse([NotNullWhen(true)] out HorseSaveData? horse)
    {
        horse = null;
        if (!HasDefaultHorse()) return false;
        // Riding nobody is a plain false; an id without its horse is a broken stable and throws.
        return TryGetHorse(_data.DefaultHorseUniqueID, out horse) ? true : throw new ArgumentException("Default horse doesn't exist in stable");
    }

    /// <summary>
    /// The last mount may be removed or breeding by now. Then the first horse at home in the order
    /// of the stable is taken, or null if there is none.
    /// </summary>
    public HorseSaveData? FindMount() => GetHorseOrDefault(_lastMount.HorseUniqueID) is { Personal.IsAtHome: true } last
        ? last
        : _data.Horses.Values.FirstOrDefault(static horse => horse.Personal.IsAtHome);

    public bool IsCanAddNewHorse() => true;

    /// <summary>
    /// A null or blank id means no horse, so callers need not check for it before they ask.
    /// </summary>
    public HorseSaveData? GetHorseOrDefault(string? id) => string.IsNullOrWhiteSpace(id) ? null : _data.Horses.GetValueOrDefault(id);

    /// <summary>
    /// The array is new, so horses may be added or removed while a caller walks through it; the
    /// records in it are the live ones.
    /// </summary>
    public HorseSaveData[] GetAllHorses() => [.. _data.Horses.Values];

    public int GetHorsesCount() => _data.Horses.Count;

    public int GetHorsesCount(int typeMask)
    {
        var count = 0;
        // One shared bit is enough, and a horse with several still counts once. A mask of 0 counts
        // none.
        foreach (var horse in _data.Horses.Values)
            if (((int)horse.Personal.HorseType & typeMask) != 0) count++;
        return count;
    }

    public int GetSlotsMaxCount() => _data.StablesSpots.SpotsMaxCount;

    public StablesSpotsSaveData GetStablesSpotsSaveData() => _data.StablesSpots;

    public void SetStablesSpotsCountSaveData(int count)
    {
        _data.StablesSpots.SpotsMaxCount = count;
        Save();
    }

    public void SetSpecialStablesSpotsStateSaveData(SpecialSpotState state)
    {
        _data.StablesSpots.SpecialSpotState = state;
        Save();
    }

    public bool ContainsHorse([NotNullWhen(true)] string? id) => GetHorseOrDefault(id) != null;

    public bool HasDefaultHorse() => !string.IsNullOrWhiteSpace(_data.DefaultHorseUniqueID);

    public bool HasRaised(Rarity rarity) => _raised.Rarities.Contains(rarity);

    public IconState? GetStatusIcons(ActivityStatus activity) => icons.Activities.GetValueOrDefault(activity);

    public IconState? GetStatusIcons(GrownStage stage) => icons.Stages.GetValueOrDefault(stage);

    /// <summary>
    /// The last arm leads to the extension in HorseStates, where a badge of age goes before one of
    /// activity. An extension is only found here through "this".
    /// </summary>
    public IconState? GetStatusIcons(HorseSaveData horse) => horse.Personal switch
    {
        { IsExpected: true } => icons.Expected,
        { IsAtHome: true } when !HasBox(horse) => icons.Boxless,
        var other => this.GetStatusIcons(other),
    };

    public void SetLastIncomeTimes(IReadOnlyList<string>? ids, DateTime time)
    {
        if (ids is not { Count: > 0 }) return;
        // Unknown ids are skipped, not thrown on, and the stable is written once for the whole
        // list.
        foreach (var id in ids)
            if (GetHorseOrDefault(id) is { } horse) horse.Time.LastIncomeTime = time;
        Save();
    }

    /// <summary>They are given out in the order of the stable, and the mother horse has her own.</summary>
    public bool HasBox(HorseSaveData horse) => horse.Personal.HorseType == HorseType.Mother || _data.Horses.Values
        .Where(static one => one.Personal is { HasArrived: true, HorseType: not HorseType.Mother }).Take(GetSlotsMaxCount()).Contains(horse);

    /// <summary>What a foal of this ranch has grown up to be.</summary>
    private void Count(HorseSaveData horse)
    {
        // Bought horses and family are left out, and each rarity is added only once, so the
        // message goes out only for a first.
        if (horse.Personal is not { HasArrived: true, IsBornHere: true } || HasRaised(horse.Rarity.Rarity)) return;
        _raised.Rarities.Add(horse.Rarity.Rarity);
        saves.Save(RaisedKey, _raised);
        messages.Publish(new RaisedRarityMessage());
    }

    /// <summary>
    /// Guards changes to a single horse: it throws before anything is altered or stored.
    /// </summary>
    private HorseSaveData Known(string? id) => GetHorseOrDefault(id) ?? throw new ArgumentException("Horse with the ID does not exist");

    /// <summary>
    /// Writes the whole stable, not one horse, so a method calls it after its last change.
    /// </summary>
    private void Save() => saves.Save(configuration.SaveConfig.StableSavePath, _data);
}
