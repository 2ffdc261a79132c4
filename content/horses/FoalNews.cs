using Content.Talkers;

namespace Content.Horses;

/// <summary>Foals are chosen from anywhere, but born in one place. The rider says where the parents have gone, and that somebody waits for him there.</summary>
internal sealed class FoalNews : Component
{
    private const float Every = 0.5f, Lately = 180; // seconds: whoever comes and goes meanwhile has not forgotten it
    private const float FromAfar = 9; // metres

    private static readonly string[] Birth = ["A foal! It waits for me in the pen under the big heart."];

    private IMessagingClient _messages = null!;
    private IPlayer _player = null!;
    private Sayings _sayings = null!;
    private BreedingSpot? _pen;

    private bool IsWaitedFor => _pen is { Context.IsChildSmall: true, Child: not null, InteractableArea.Object.IsActive: true };

    private bool IsFar => Vector3.Distance(_player.CurrentMoveController.Transform.Position, _pen!.Object.Position) > FromAfar;

    protected override void OnStarted()
    {
        _pen = World.Find<BreedingSpot>();
        if (_pen != null) Run(Watch());
        else _messages.Subscribe<CompleteBreedingMessage>(TellWhereTo, SubscriptionType.Disposable);
    }

    protected override void OnDestroyed() => _messages.Unsubscribe<CompleteBreedingMessage>(TellWhereTo);

    [Inject]
    private void Construct(IMessagingClient messages, IPlayer player, Sayings sayings)
    {
        _sayings = sayings;
        _messages = messages;
        _player = player;
    }

    private void TellWhereTo(CompleteBreedingMessage message) => Say("They are off to the foal pen on the ranch. I must see that!");

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            while (!IsWaitedFor || !IsFar || _sayings.SecondsSince(Birth) < Lately) yield return Wait.Seconds(Every);
            yield return Wait.UntilEnd(Say(Birth[0]));
            while (IsWaitedFor) yield return Wait.Seconds(Every);
        }
    }

    private Routine Say(string words) => Run(Object.Get<OwnWords>().SayInTime(() => words));
}
