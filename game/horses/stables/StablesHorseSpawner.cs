namespace GameCore.Gameplay.Breeding;

/// <summary>Gives out the boxes in the order of the stable, and the special one to the mother horse. Nothing of it is stored.</summary>
internal sealed class StablesHorseSpawner(IStableService stableService)
{
    private readonly List<StablePlace> _stablePlaces = [];
    private readonly Dictionary<string, StablePlace> _horsePlaces = [];
    private StablePlace? _freeVipStablePlace;
    private int _freePlaceIndex;

    /// <summary>Without the special one.</summary>
    public int StablePlaceCount => _stablePlaces.Count;

    public void SetVipStablePlace(StablePlace place) => _freeVipStablePlace = place;

    public void AddPlaces(IEnumerable<StablePlace> places) => _stablePlaces.AddRange(places);

    /// <summary>No box stays empty while a horse has none. Who has a box keeps it. Who has not arrived yet gets none.</summary>
    public void SpawnAll()
    {
        foreach (var horse in stableService.GetAllHorses()) SpawnHorse(horse);
    }

    public void SpawnHorse(string id)
    {
        if (stableService.TryGetHorse(id, out var horse)) SpawnHorse(horse);
    }

    /// <summary>Nothing happens if no box is left.</summary>
    public void SpawnHorse(HorseSaveData horse)
    {
        if (!horse.Personal.HasArrived || _horsePlaces.ContainsKey(horse.UniqueID) || TakePlaceFor(horse) is not { } place) return;
        _horsePlaces[horse.UniqueID] = place;
        place.Spawn(horse);
    }

    /// <summary>Its box stays empty for the rest of the visit.</summary>
    public void RemoveHorse(string id)
    {
        if (_horsePlaces.Remove(id, out var place)) place.Clear();
    }

    public void UpdateSpots()
    {
        foreach (var place in _horsePlaces.Values) place.UpdateState();
    }

    public bool TryGetSpot(string? id, [NotNullWhen(true)] out StablePlace? place) => _horsePlaces.TryGetValue(id ?? "", out place);

    private StablePlace? TakePlaceFor(HorseSaveData horse)
    {
        if (horse.Personal.HorseType != HorseType.Mother || _freeVipStablePlace is not { } special)
            return _freePlaceIndex < StablePlaceCount ? _stablePlaces[_freePlaceIndex++] : null;
        _freeVipStablePlace = null;
        return special;
    }
}
