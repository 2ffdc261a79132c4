namespace GameCore;

/// <summary>A panel of cells, each of which sells or gives something by itself.</summary>
public sealed class UIShopGroupOffer : UIShopUnit
{
    public IReadOnlyList<IInitializable> InitializableCells { get; init; } = [];
    public required CurveTweensMediator CurveTweensMediator { get; init; }

    public override void Initialize()
    {
        foreach (var cell in InitializableCells) cell.Initialize();
    }

    public override void PlayShowAnimation() => CurveTweensMediator.PlayAll();
}
