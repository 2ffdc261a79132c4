namespace Content.Helpers;

/// <summary>Who serves guests has to wait while one of them lacks something and nobody has been hired to bring it.</summary>
/// <param name="spot">Where he serves.</param>
/// <param name="shelf">What the guests there need.</param>
internal sealed class EmptyHanded(RegistrationSpot spot, ItemHolder shelf) : Excuse
{
    private readonly Predicate<CarrierAssistant> _fillsShelf = carrier => carrier.Context.Holders.Any(one => one.Holder == shelf);

    public bool IsEmptyHanded => spot.IsAboutToOpen && shelf.IsEmpty && World.Find(_fillsShelf) == null;

    protected override bool Holds => IsEmptyHanded;
}
