using Content.Art;
using Content.Art.Effects;
using Content.Sounds;
using Content.Templates;

namespace Content.Economy;

/// <summary>
/// What was dear is celebrated when it stands there: from the thousands on confetti shoots up at both sides of it, once more for each further
/// digit of the price, and for five of them everybody near is glad with the rider. Rockets are for the feasts.
/// </summary>
/// <param name="price">That was paid.</param>
/// <param name="digits">Of that.</param>
/// <param name="place">All of what has come to stand.</param>
internal sealed class Jubilation(SpendArea price, int digits, RisesInPicture place, GameSounds sounds) : Component
{
    private const int WithoutAny = 3, WithFriends = 5; // digits
    private const float Risen = 0.35f, Gap = 0.4f, Fading = 2.5f; // seconds
    private const float Earshot = 9; // metres

    private readonly AudioData _pop = sounds.World("gift");
    private IAudioService _audio = null!;
    private IPlayer _player = null!;

    protected override void OnCreated()
    {
        if (digits > WithoutAny) price.OnCompleted += _ => Run(Celebrate());
    }

    [Inject]
    private void Construct(IAudioService audio, IPlayer player)
    {
        _audio = audio;
        _player = player;
    }

    private IEnumerator<Wait> Celebrate()
    {
        var (low, high) = (place.Corners[0], place.Corners[^1]);
        var middle = Vector3.Lerp(low, high, 0.5f) with { Y = low.Y };
        yield return Wait.Seconds(Risen);
        if (digits >= WithFriends) BringJoy(middle);
        var joy = World.Root.AddChild("Joy", middle);
        for (var i = WithoutAny; i < digits; i++)
        {
            var look = EconomyEffects.Confetti[(i - WithoutAny) % EconomyEffects.Confetti.Length];
            foreach (var side in (float[])[low.X, high.X]) joy.AddChild("Confetti", Vector3.UnitX * (side - middle.X)).Add(new ParticleEmitter(look));
            _audio.Play(_pop, middle);
            yield return Wait.Seconds(Gap);
        }
        yield return Wait.Seconds(Fading);
        joy.Destroy();
    }

    private void BringJoy(Vector3 middle)
    {
        if (_player.CurrentMoveController == _player.MoveController && !_player.IsMoving) _player.AnimatorController.PlayBeamingAnimation();
        foreach (var friend in World.All<Friendly>())
            if (friend.IsWorking && friend.WouldWave && Vector3.Distance(friend.Object.Position, middle) < Earshot) friend.Wave();
    }
}
