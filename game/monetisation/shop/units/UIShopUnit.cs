namespace GameCore.UI.Shop;

/// <summary>The base of all that the shop lists.</summary>
public class UIShopUnit : Component, IUIShopUnit
{
    public string UnitShopId { get; private set; } = "";

    /// <summary>Whether it counts as shown. One that has just been bought does not, although it is still seen.</summary>
    public bool IsActive { get; private set; }

    public event Action<IUIShopUnit>? OnClicked;

    public event Action? OnPurchased, OnActivated;

    public virtual void Setup(string unitId) => UnitShopId = unitId;

    public virtual bool NeedSpawn(UnitConfig unitConfig) => unitConfig.NeedSpawn;

    public virtual void Initialize() { }

    public virtual void PlayShowAnimation() { }

    public void SetShown(bool isShown)
    {
        Object.Active = isShown;
        ActiveStateChanged(isShown);
    }

    protected void ActiveStateChanged(bool isActive)
    {
        IsActive = isActive;
        if (isActive) OnActivated?.Invoke();
    }

    protected void InvokeOnClicked() => OnClicked?.Invoke(this);

    protected void InvokeOnPurchased() => OnPurchased?.Invoke();
}
