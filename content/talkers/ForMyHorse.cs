namespace Content.Talkers;

/// <summary>Who has just bought something for a horse tells a rider who is near, and goes on. Now and then is enough.</summary>
internal sealed class ForMyHorse(ActorInteractablePlace shelf) : Component
{
    private const float Earshot = 7; // metres
    private const float Look = 0.3f, Reading = 3, Fading = 0.4f, Silence = 30; // seconds

    private static readonly string[] Words =
    [
        "This one is for my mare Daisy!",
        "Waffle will be the prettiest pony in town.",
        "One for her tail, and a carrot for waiting.",
        "My horse never leaves the stable without one.",
    ];

    private IPlayer _rider = null!;

    private CustomerActor? Buyer => shelf.InteractingEntity is CustomerActor { ItemHolder.IsEmpty: false } guest ? guest : null;

    private bool IsHeard => Vector3.Distance(_rider.CameraTarget.Position, Object.Position) < Earshot && World.Find<OwnWords>() is { IsSilent: true };

    protected override void OnStarted()
    {
        var mouth = Object.AddChild("Buyer");
        Run(Watch(mouth, Bubble.Over(mouth, Reading, Words)));
        mouth.Active = false;
    }

    [Inject]
    private void Construct(IPlayer rider) => _rider = rider;

    private IEnumerator<Wait> Watch(SceneObject mouth, SpeechBubbleWUI bubble)
    {
        while (true)
        {
            yield return Wait.Seconds(Look);
            if (Buyer is not { } buyer || !IsHeard) continue;
            mouth.Active = true;
            bubble.Show();
            for (var said = 0f; said < Reading + Fading; said += World.Clock.Delta)
            {
                mouth.Position = buyer.Object.Position;
                yield return Wait.Frame;
            }
            mouth.Active = false;
            yield return Wait.Seconds(Silence);
        }
    }
}
