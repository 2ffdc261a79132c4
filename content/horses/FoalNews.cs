using Content.Talkers;

namespace Content.Horses;

/// <summary>
/// Foals are chosen from anywhere, but born in one place, and live in another. The rider says where the parents have gone, that somebody waits for him
/// there, and where the foal trots that he has taken home.
/// </summary>
internal sealed class FoalNews : Component
{
    private const float Every = 0.5f; // seconds
    private const float FromAfar = 9; // metres

    private static readonly string[] Birth = ["A foal! It waits for me in the pen under the big heart."];

    private IMessagingClient _messages = null!;
    private IPlayer _player = null!;
    private Sayings _sayings = null!;
    private IStableService _stable = null!;
    private BreedingSpot? _pen;

    private bool IsWaitedFor => _pen is { Context.IsChildSmall: true, Child: not null, InteractableArea.Object.IsActive: true };

    private bool IsFar => Vector3.Distance(_player.CurrentMoveController.Transform.Position, _pen!.Object.Position) > FromAfar;

    protected override void OnStarted()
    {
        _pen = World.Find<BreedingSpot>();
        _messages.Subscribe<OpenNewHorseUIMessage>(TellWhereItLives, SubscriptionType.Disposable);
        if (_pen != null) Run(Watch());
        else _messages.Subscribe<CompleteBreedingMessage>(TellWhereTo, SubscriptionType.Disposable);
    }

    protected override void OnDestroyed()
    {
        _messages.Unsubscribe<OpenNewHorseUIMessage>(TellWhereItLives);
        _messages.Unsubscribe<CompleteBreedingMessage>(TellWhereTo);
    }

    [Inject]
    private void Construct(IMessagingClient messages, IPlayer player, Sayings sayings, IStableService stable)
    {
        _stable = stable;
        _sayings = sayings;
        _messages = messages;
        _player = player;
    }

    private void TellWhereTo(CompleteBreedingMessage message) => Say(static () => "They are off to the foal pen on the ranch. I must see that!");

    /// <summary>Once he has chosen on its card how he would like it best.</summary>
    private void TellWhereItLives(OpenNewHorseUIMessage reveal)
    {
        if (!_stable.TryGetHorse(reveal.HorseID, out var foal)) return;
        var (rarity, stars) = (foal.Rarity.Rarity, foal.Rarity.Stars);
        Run(SayOnceTheyAreOff(Tell, () => World.Find<FoundHorse>(home => home.Find(foal) != null)?.Find(foal)));

        string Tell()
        {
            var gain = foal.Rarity.Rarity > rarity ? $"is {foal.Rarity.Rarity} now, and " : foal.Rarity.Stars > stars ? "has one more star, and " : "";
            return $"{foal.Personal.Name} {gain}{(_stable.HasBox(foal) ? "lives in the stables!" : "lives out at pasture until there is a box!")}";
        }
    }

    /// <summary>His words would hide the family that trots home.</summary>
    private IEnumerator<Wait> SayOnceTheyAreOff(Func<string> words, Func<SceneObject?> foal)
    {
        do yield return Wait.Seconds(Every);
        while (_player.Intent.IsOutOfPicture); // its card
        do yield return Wait.Seconds(Every);
        while (World.Find<HorsesWayHome>() is { IsAnyoneSeenOff: true });
        yield return Wait.UntilEnd(Say(words, foal));
    }

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            while (!IsWaitedFor || !IsFar || _sayings.SecondsSince(Birth) < Sayings.Lately) yield return Wait.Seconds(Every);
            yield return Wait.UntilEnd(Say(static () => Birth[0]));
            while (IsWaitedFor) yield return Wait.Seconds(Every);
        }
    }

    private Routine Say(Func<string> words, Func<SceneObject?>? about = null) => Run(Object.Get<OwnWords>().SayInTime(words, about));
}
