/*
 * Keeps the balances in one save record and sends adding, removing and setting through Change,
 * which clamps, stores, saves and then publishes. Initialize has to run first, because it loads
 * the record that the balances live in. Loading and clearing tell the whole wallet in one message
 * instead of one per currency.
 */
namespace GameModules.GameResources;

public sealed class GameResourcesService(ISaveService saveService, IMessagingClient messagingClient, World world) : IGameResourcesService
{
    public const string SaveKey = "resources";

    private ResourcesSaveData _saveData = null!;

    private SerializableDictionary<CurrencyType, PlaceValueNumberInt> Balances => _saveData.Resources;

    public void Initialize()
    {
        _saveData = saveService.Load<ResourcesSaveData>(SaveKey);
        TellAll();
    }

    public void AddResource(BigResourceData resource, InteractionEntityType entityType = InteractionEntityType.Player) =>
        Change(resource.Type, GetCount(resource.Type) + resource.Value, resource.Value, entityType);

    public void RemoveResource(BigResourceData resource) =>
        Change(resource.Type, GetCount(resource.Type) - resource.Value, -resource.Value, InteractionEntityType.Player);

    public void SetResource(BigResourceData resource)
    {
        // A negative target is only logged; nothing is stored or published. Otherwise the message
        // carries the difference: from 30 to 100 it tells 70.
        if (resource.Value < 0) world.Log.Error("Value is less than zero");
        else Change(resource.Type, resource.Value, resource.Value - GetCount(resource.Type), InteractionEntityType.Player);
    }

    public void ClearResources()
    {
        // Removes the keys too, so HasResource turns false, whereas a currency spent down to zero
        // keeps its key.
        Balances.Clear();
        saveService.Save(SaveKey, _saveData);
        TellAll();
    }

    public Dictionary<CurrencyType, PlaceValueNumberInt> GetAllResources() => new(Balances);

    public PlaceValueNumberInt GetCount(CurrencyType currencyType) => Balances.GetValueOrDefault(currencyType);

    public bool HasResource(CurrencyType currencyType) => Balances.ContainsKey(currencyType);

    private void Change(CurrencyType currency, PlaceValueNumberInt balance, PlaceValueNumberInt asked, InteractionEntityType entity)
    {
        // Taking 50 from 30 gives -20, which is stored and told as 0, while the message still
        // carries -50 as the change.
        if (balance < 0) balance = 0;
        Balances[currency] = balance;
        saveService.Save(SaveKey, _saveData);
        messagingClient.Publish(new ResourceUpdateMessage(currency, asked, balance, entity));
    }

    private void TellAll() => messagingClient.Publish(new AllResourcesUpdateMessage(GetAllResources()));
}
