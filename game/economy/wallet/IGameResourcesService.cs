namespace GameModules.GameResources;

/// <summary>The wallet: the only place where balances change. Each change is stored before it is told.</summary>
public interface IGameResourcesService
{
    void Initialize();

    void AddResource(BigResourceData resource, InteractionEntityType entityType = InteractionEntityType.Player);

    /// <summary>The balance never falls below zero. Whoever must not overdraw asks first.</summary>
    void RemoveResource(BigResourceData resource);

    void SetResource(BigResourceData resource);

    void ClearResources();

    /// <summary>A copy of all balances.</summary>
    Dictionary<CurrencyType, PlaceValueNumberInt> GetAllResources();

    PlaceValueNumberInt GetCount(CurrencyType currencyType);

    /// <summary>Whether the currency was ever held. A balance of zero counts.</summary>
    bool HasResource(CurrencyType currencyType);
}
