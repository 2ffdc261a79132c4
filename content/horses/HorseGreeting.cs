/*
 * Plays a greeting once the player comes within Near metres, by measuring the distance on every
 * frame step. The flag _hasGreeted keeps it to one greeting per visit.
 */
using Content.Art.Effects;
using Content.Sounds;

namespace Content.Horses;

/// <summary>The horse below it is glad when the rider comes near, and again once he has been away.</summary>
internal sealed class HorseGreeting(EffectArt effects) : Component, IFrameStep
{
    private const float Away = 2; // times as far

    private IPlayer _player = null!;
    private ParticleEmitter _hearts = null!;
    private Heard _voice = null!;
    private bool _hasGreeted;

    /// <summary>In metres.</summary>
    public required float Near { get; init; }

    public void Greet()
    {
        // Set here and not in FrameStep, so that a call from outside uses up the greeting too.
        _hasGreeted = true;
        Object.FindBelow<Animator>()?.SetTrigger(Cues.Greet);
        _hearts.Play();
        _voice.Play();
    }

    void IFrameStep.FrameStep(float seconds)
    {
        var distance = Vector3.Distance(_player.MoveController.Transform.Position, Object.Position);
        // With Near at 3 it greets below 3 m and is ready again beyond 6 m. Between the two
        // nothing changes, so wavering at the edge sets off no second greeting.
        if (distance > Away * Near) _hasGreeted = false;
        else if (distance < Near && !_hasGreeted) Greet();
    }

    protected override void OnCreated()
    {
        _hearts = effects["glad"].Copy(Object.Container, Object, new(0, 2.2f, 0.9f)).Get<ParticleEmitter>();
        _voice = _hearts.Object.Add(new Heard("nicker") { OnAppearing = false });
    }

    [Inject]
    private void Construct(IPlayer player) => _player = player;
}
