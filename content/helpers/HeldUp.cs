namespace Content.Helpers;

/// <summary>Who feeds a machine has to stand about with full arms when nobody carries on what it makes and it is lacking somewhere.</summary>
/// <param name="made">What the machine has ready.</param>
/// <param name="customers">The shelves that it is for.</param>
/// <param name="lacking">That of which he speaks, while it is the first of them that is empty.</param>
internal sealed class HeldUp(ItemHolder made, ItemHolder[] customers, ItemHolder lacking) : Excuse
{
    public bool IsHeldUp => Object.Get<CarrierAssistant>() is { TargetHolder: null, ItemHolder.IsEmpty: false }
        && made.IsFull && Array.Find(customers, static shelf => shelf is { IsWorking: true, IsEmpty: true }) == lacking;

    protected override bool Holds => IsHeldUp;
}
