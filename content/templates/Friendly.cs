namespace Content.Templates;

/// <summary>A guest or helper who waves to a rider that stops beside him, if his hands are free.</summary>
internal sealed class Friendly : Component
{
    private const float Seconds = 2, Apart = 60;

    private readonly IEnumerable<Wait> _wave;
    private Animator _animator = null!;
    private ItemHolder _hands = null!;
    private double _wavesAgainAt;

    public Friendly() => _wave = Show();

    public bool WouldWave => World.Clock.Time >= _wavesAgainAt && _hands.IsEmpty;

    public void Wave()
    {
        _wavesAgainAt = World.Clock.Time + Apart;
        Run(_wave);
    }

    protected override void OnCreated()
    {
        _animator = Object.Get<Animator>();
        _hands = Object.FindBelow<ItemHolder>()!;
    }

    /// <summary>The next one may be another person.</summary>
    protected override void OnEnabled() => _wavesAgainAt = 0;

    protected override void OnDisabled() => _animator.SetBool(Cues.Waving, false);

    private IEnumerable<Wait> Show()
    {
        _animator.SetBool(Cues.Waving, true);
        yield return Wait.Seconds(Seconds);
        _animator.SetBool(Cues.Waving, false);
    }
}
