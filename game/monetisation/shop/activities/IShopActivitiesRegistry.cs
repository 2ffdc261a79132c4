namespace GameCore.UI.Shop.Activities;

/// <summary>Something in the shop that wants a look.</summary>
public interface IShopActivity
{
    void Register();

    void Unregister();
}

internal readonly record struct ShopActivitiesCountChanged(int Count);

/// <summary>Knows what in the shop wants a look. The shop's button wears a badge for as long as anything does.</summary>
internal interface IShopActivitiesRegistry
{
    IReadOnlyCollection<IShopActivity> Activities { get; }

    event Action<IShopActivity>? ActivityRegistered, ActivityUnregistered;

    /// <summary>False when nothing has changed.</summary>
    bool Register(IShopActivity activity);

    /// <summary>False when nothing has changed.</summary>
    bool Unregister(IShopActivity activity);

    bool Contains(IShopActivity activity);

    void Clear();

    int GetCount();
}
