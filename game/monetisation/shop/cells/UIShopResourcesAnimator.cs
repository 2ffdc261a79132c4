namespace GameCore;

/// <summary>Lets pictures of what was bought fly through the shop. They are only pictures: the goods are in the wallet already.</summary>
public sealed class UIShopResourcesAnimator : Component
{
    private const int Icons = 10;
    private const float Scatter = 100;

    private GameResourcesConfig _config = null!;

    public required IShopUI ShopUI { get; init; }
    public required UIParticleAnimator UIParticleAnimator { get; init; }

    public void PlayMoneyAnimation(CurrencyType type, Rectangle start) =>
        PlayMoneyAnimation(start, ShopUI.GetResourceTransform(type), _config.GetCurrencyIcon(type));

    /// <param name="onComplete">Runs when they are on their way.</param>
    public void PlayMoneyAnimation(Rectangle? moneyStartPoint, Rectangle? moneyTarget, Sprite? moneyIcon, Action? onComplete = null)
    {
        if (moneyStartPoint != null && moneyTarget != null && moneyIcon != null) Launch(InHolder(moneyStartPoint), InHolder(moneyTarget), moneyIcon);
        onComplete?.Invoke();
    }

    [Inject]
    private void Construct(GameResourcesConfig config) => _config = config;

    private void Launch(Vector2 start, Vector2 target, Sprite icon)
    {
        for (var i = 0; i < Icons; i++) UIParticleAnimator.PlayLocal(start + new Vector2(Aside(), Aside()), target, icon, null);
    }

    private float Aside() => float.Lerp(-Scatter, Scatter, World.LookChance.NextSingle());

    private Vector2 InHolder(Rectangle thing) => UIParticleAnimator.Holder.Rectangle.FromWindow(thing.OnWindow.Middle);
}
