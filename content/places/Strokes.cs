using Content.Sounds;

namespace Content.Places;

/// <summary>A machine that works in strokes: for as long as it converts, a part swings out and back, and each stroke is seen and heard.</summary>
internal sealed class Strokes(ResourceConvertor machine) : Component
{
    private bool _hasWork;
    private Routine _working;
    private IEnumerable<Wait>? _work;

    /// <summary>Seconds for one.</summary>
    public required float Beat { get; init; }

    /// <summary>Puts the moving parts where they are at a share of the stroke. It ends with the blow.</summary>
    public required Action<float> Move { get; init; }

    public required Heard Sound { get; init; }
    public IReadOnlyList<ParticleEmitter> Effects { get; init; } = [];

    /// <summary>What is being worked on.</summary>
    public required SceneObject Piece { get; init; }

    protected override void OnCreated()
    {
        machine.OnConversionStarted += _ => Begin();
        machine.OnConversionCompleted += (_, _) => _hasWork = false;
        machine.OnConversionFailed += _ => _hasWork = false;
    }

    private void Begin()
    {
        _hasWork = true;
        if (!_working.IsRunning) _working = Run(_work ??= Work());
    }

    private IEnumerable<Wait> Work()
    {
        Piece.Active = true;
        while (_hasWork)
        {
            for (var time = 0f; time < Beat; time += World.Clock.Delta)
            {
                Move(time / Beat);
                yield return Wait.Frame;
            }
            Move(0);
            Sound.Play();
            for (var i = 0; i < Effects.Count; i++) Effects[i].Play();
        }
        Piece.Active = false;
    }
}
