namespace GameCore.Gameplay;

/// <summary>Knows what a character walks on: prints and dust change with the ground, and so does the sound of each step.</summary>
public sealed class CharacterFootstepController : Component, IFrameStep
{
    private const string Nowhere = "None";
    private const float Depth = 50;

    private IAudioService? _audio;
    private AnimationEventsHandler? _events;
    private Footstep? _current;

    public uint SurfaceMask { get; init; } = Layers.Solid | Layers.Ground;
    public IReadOnlyList<Footstep> Footsteps { get; init; } = [];

    /// <summary>From where to look down, as seen from the character.</summary>
    public Vector3 Offset { get; init; } = new(0, 0.3f, 0);

    public string CurrentSurface { get; private set; } = Nowhere;

    public void Enable() => Enabled = true;

    public void Disable() => Enabled = false;

    public void FrameStep(float seconds)
    {
        if (!World.Space.Ray(Object.Position + Offset, -Vector3.UnitY, Depth, out var hit, SurfaceMask) || hit.Surface == CurrentSurface) return;
        CurrentSurface = hit.Surface;
        Change(FootstepOn(hit.Surface));
    }

    protected override void OnEnabled()
    {
        _events ??= Object.FindBelow<AnimationEventsHandler>();
        _events?.OnStep += Sound;
    }

    protected override void OnDisabled()
    {
        _events?.OnStep -= Sound;
        Change(null);
        CurrentSurface = Nowhere;
    }

    [Inject]
    private void Construct(IAudioService? audio = null) => _audio = audio;

    private void Change(Footstep? next)
    {
        if (next == _current) return;
        _current?.Footprint?.Stop();
        _current?.FootstepSmoke?.Stop();
        _current = next;
        next?.Footprint?.Play();
        next?.FootstepSmoke?.Play();
    }

    private void Sound()
    {
        if (_current?.Sound is { } sound) _audio?.Play(sound, Object.Position);
    }

    private Footstep? FootstepOn(string surface)
    {
        for (var i = 0; i < Footsteps.Count; i++)
            if (Footsteps[i].SurfaceTag == surface) return Footsteps[i];
        return null;
    }
}
