/*
 * Lets a customer at one shelf say a line about a horse. OnStarted hangs a single hidden bubble
 * below the shelf and starts Watch, which looks every 0.3 seconds for a customer who holds
 * something, a rider within earshot and a long enough silence. It then shows the bubble, keeps it
 * with that customer and hides it again.
 */
namespace Content.Talkers;

/// <summary>Who has just bought something for a horse tells a rider who is near, and goes on. Now and then is enough, whichever shelf it is at.</summary>
internal sealed class ForMyHorse(ActorInteractablePlace shelf) : Component
{
    private const float Earshot = 7; // metres
    private const float Look = 0.3f, Reading = 3, Fading = 0.4f, Silence = 75; // seconds

    /// <summary>
    /// One array for all shelves, so each of them asks Sayings about the same words.
    /// </summary>
    private static readonly string[] Words =
    [
        "This one is for my mare Daisy!",
        "Waffle will be the prettiest pony in town.",
        "One for her tail, and a carrot for waiting.",
        "My horse never leaves the stable without one.",
        "He says he does not care. He does.",
        "For the old grey at home. He has earned it.",
        "Our pony chose the colour. With his teeth.",
        "Bows first. Groceries later.",
        "He ate the last one. It must have been good.",
        "Tomorrow she turns nine. Do not tell her.",
        "Does it suit a very round pony? Everything does.",
        "His last one fell into the river. On purpose.",
        "Next week one for his brother. He gets jealous.",
        "She holds still for ribbons, and for nothing else.",
    ];

    private IPlayer _rider = null!;
    private Sayings _sayings = null!;

    private CustomerActor? Buyer => shelf.InteractingEntity is CustomerActor { ItemHolder.IsEmpty: false } guest ? guest : null;

    /// <summary>
    /// Measured from the shelf to the camera target, not from the buyer. False as well while the
    /// rider has words of his own.
    /// </summary>
    private bool IsHeard => Vector3.Distance(_rider.CameraTarget.Position, Object.Position) < Earshot && World.Find<OwnWords>() is { IsSilent: true };

    protected override void OnStarted()
    {
        var mouth = Object.AddChild("Buyer");
        Run(Watch(mouth, Bubble.Over(mouth, Reading, Words)));
        mouth.Active = false;
    }

    [Inject]
    private void Construct(IPlayer rider, Sayings sayings)
    {
        _rider = rider;
        _sayings = sayings;
    }

    private IEnumerator<Wait> Watch(SceneObject mouth, SpeechBubbleWUI bubble)
    {
        while (true)
        {
            yield return Wait.Seconds(Look);
            if (Buyer is not { } buyer || !IsHeard || _sayings.SecondsSince(Words) < Silence) continue;
            mouth.Active = true;
            bubble.Show();
            // 3 + 0.4 = 3.4 seconds, which leaves the bubble time to fade before its object is
            // switched off. The mouth hangs below the shelf, so it has to be moved each frame;
            // buyer was fixed above, so the words follow him even if he leaves the shelf
            // meanwhile.
            for (var said = 0f; said < Reading + Fading; said += World.Clock.Delta)
            {
                mouth.Position = buyer.Object.Position;
                yield return Wait.Frame;
            }
            mouth.Active = false;
        }
    }
}
