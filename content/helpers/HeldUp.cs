namespace Content.Helpers;

/// <summary>Who feeds a machine has to stand about with full arms when nobody carries on what it makes and it is lacking somewhere.</summary>
/// <param name="made">What the machine has ready.</param>
/// <param name="customers">The shelves that it is for.</param>
internal sealed class HeldUp(ItemHolder made, ItemHolder[] customers) : Excuse
{
    public bool IsHeldUp => Object.Get<CarrierAssistant>() is { TargetHolder: null, ItemHolder.IsEmpty: false }
        && made.IsFull && Array.Exists(customers, static shelf => shelf is { IsWorking: true, IsEmpty: true });

    protected override bool Holds => IsHeldUp;
}
