/// <summary>Names the goods, says that nothing is charged, and asks whether to go on.</summary>
public sealed class StoreCard : QuestionCard
{
    public required Image Picture { get; init; }
    public required Text Goods { get; init; }

    public void Setup(StoreListing listing)
    {
        Picture.Sprite = listing.Picture;
        Goods.Value = listing.Goods;
    }
}
