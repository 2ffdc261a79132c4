using Content.Talkers;

namespace Content.Horses;

/// <summary>Whoever goes up to this horse on foot and stays would like to get on. He says how that is done, and never twice.</summary>
/// <param name="words">What there is to say right now.</param>
/// <param name="horse">Its figure.</param>
internal sealed class WouldLikeToRide(Func<string> words, Func<SceneObject?> horse) : Component
{
    private const float Every = 0.3f, Stay = 0.9f; // seconds
    private const float AtHand = 2.2f, Step = 0.1f; // metres

    private IPlayer _player = null!;
    private Sayings _sayings = null!;

    private Vector3 Rider => _player.MoveController.Transform.Position;

    private bool IsOnFoot => _player.CurrentMoveController == _player.MoveController;

    protected override void OnEnabled() => Run(Watch());

    [Inject]
    private void Construct(IPlayer player, Sayings sayings)
    {
        _player = player;
        _sayings = sayings;
    }

    private IEnumerator<Wait> Watch()
    {
        var stood = 0f;
        for (var last = Rider; ; last = Rider)
        {
            yield return Wait.Seconds(Every);
            var stays = IsOnFoot && Vector3.Distance(Rider, last) < Step && Vector3.Distance(Rider, Object.Position) < AtHand;
            stood = stays ? stood + Every : 0;
            if (stood < Stay || World.Find<OwnWords>() is not { IsSilent: true } voice) continue;
            string[] thought = [words()];
            if (double.IsPositiveInfinity(_sayings.SecondsSince(thought))) voice.SayHere(_sayings.Next(thought), horse());
            stood = float.NegativeInfinity; // until he goes on
        }
    }
}
