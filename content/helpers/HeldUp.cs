using Content.Talkers;

namespace Content.Helpers;

/// <summary>
/// Who feeds a machine has to stand about with full arms when nobody carries on what it makes. So he says that to a rider who comes near,
/// for as long as it is lacking somewhere.
/// </summary>
/// <param name="made">What the machine has ready.</param>
/// <param name="customers">The shelves that it is for.</param>
internal sealed class HeldUp(ItemHolder made, ItemHolder[] customers) : Component
{
    private const float Earshot = 5; // metres
    private const float Look = 0.5f, Reading = 5, Silence = 30; // seconds

    private IPlayer _rider = null!;

    public required string Words { get; init; }

    public bool IsHeldUp => Object.Get<CarrierAssistant>() is { TargetHolder: null, ItemHolder.IsEmpty: false }
        && made.IsFull && Array.Exists(customers, static shelf => shelf is { IsWorking: true, IsEmpty: true });

    protected override void OnStarted() => Run(Watch(Bubble.Over(Object, Reading, Words)));

    [Inject]
    private void Construct(IPlayer rider) => _rider = rider;

    private IEnumerator<Wait> Watch(SpeechBubbleWUI bubble)
    {
        while (true)
        {
            yield return Wait.Seconds(Look);
            if (Vector3.Distance(_rider.CameraTarget.Position, Object.Position) > Earshot || !IsHeldUp) continue;
            bubble.Show();
            yield return Wait.Seconds(Silence);
        }
    }
}
