/*
 * Shows how far a chain of gifts is claimed and opens its popup. The counts are asked of the chain
 * service at each read, so there is no cached number to keep in step. Open hands the bundle to the
 * popup before showing it, and only then reports the click.
 */
namespace GameCore.UI.Shop;

/// <summary>The card of a chain of gifts: how many are claimed, and the way to the others.</summary>
public sealed class UIShopChainOffer : UIShopUnit
{
    private ICompletedTasks _tasks = null!;
    private IChainOfferService _chainOfferService = null!;
    private IUIShopPopupChainOffer _popupChainOffer = null!;

    public required ChainBundleData Bundle { get; init; }
    public required SliderProgressBar ProgressBar { get; init; }
    public required SimpleButtonUI OpenButton { get; init; }

    /// <summary>The card waits for its mission.</summary>
    public bool IsTutorialDependency { get; init; }

    public string? TaskID { get; init; }

    private int MaxCount => Bundle.Nodes.Count;

    private int CurrentCount => Bundle.Nodes.Count(node => _chainOfferService.ContainsBundleNode(Bundle.UniqueID, node.UniqueID));

    /// <summary>
    /// The divisor is at least 1, so an empty chain gives 0 and not NaN; 2 of 5 give 0.4.
    /// </summary>
    private float Progress => (float)CurrentCount / Math.Max(MaxCount, 1);

    public override bool NeedSpawn(UnitConfig unitConfig)
    {
        // A finished task opens the card even when the config says no. With IsTutorialDependency
        // set, it is the only way.
        var isOpen = unitConfig.NeedSpawn && !IsTutorialDependency || TaskID != null && _tasks.ContainsTask(TaskID);
        // An empty chain stays away as well, since 0 equals 0.
        return isOpen && CurrentCount != MaxCount;
    }

    public override void Initialize()
    {
        OpenButton.OnClicked += Open;
        _popupChainOffer.OnRewardClaimed += UpdateProgress;
    }

    public override void PlayShowAnimation() => ProgressBar.Setup(Progress, CurrentCount, MaxCount);

    protected override void OnDestroyed() => _popupChainOffer.OnRewardClaimed -= UpdateProgress;

    [Inject]
    private void Construct(ICompletedTasks tasks, IChainOfferService chainOfferService, IUIShopPopupChainOffer popupChainOffer)
    {
        _tasks = tasks;
        _chainOfferService = chainOfferService;
        _popupChainOffer = popupChainOffer;
    }

    private void Open()
    {
        _popupChainOffer.Setup(Bundle);
        _popupChainOffer.Show();
        InvokeOnClicked();
    }

    /// <summary>
    /// The count is read anew, so the service must know of the claim before the popup raises its
    /// event.
    /// </summary>
    private void UpdateProgress(IBundleReward claimed) => ProgressBar.SetProgress(Progress, CurrentCount, MaxCount);
}
