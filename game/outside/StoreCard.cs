/// <summary>Names the goods, says that nothing is charged, and asks whether to go on.</summary>
public sealed class StoreCard : Component, IQuestionCard
{
    private bool _hasEnded;

    public required Image Picture { get; init; }
    public required Text Goods { get; init; }
    public required BaseButtonUI YesButton { get; init; }
    public required BaseButtonUI NoButton { get; init; }

    public event Action<bool>? OnEnded;

    public void Setup(StoreListing listing)
    {
        Picture.Sprite = listing.Picture;
        Goods.Value = listing.Goods;
    }

    protected override void OnCreated()
    {
        YesButton.OnClicked += () => End(isYes: true);
        NoButton.OnClicked += () => End(isYes: false);
    }

    private void End(bool isYes)
    {
        if (_hasEnded) return;
        _hasEnded = true;
        OnEnded?.Invoke(isYes);
    }
}
