namespace GameCore.UI;

/// <summary>The request says whether this is the special occasion: then the window comes in its first way, and is free.</summary>
public sealed class MotherHorseRvWindowHandler : RvOfferWindowHandler
{
    public required AlternativeAnimHolder Tweens { get; init; }

    protected override bool IsFree => ((MotherHorseRvOfferContainer)Container).UseCustomSequence;

    protected override Type ContainerType => typeof(MotherHorseRvOfferContainer);

    public override void SetupContainer(ShowRvOfferContainer container)
    {
        base.SetupContainer(container);
        Tweens.Choose(Offer.Panel, isPrimary: IsFree);
    }
}
