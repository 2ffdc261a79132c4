/*
 * Watches how far the character moves each frame, finds the surface below him by a ray, and picks
 * the matching Footstep for it. FrameStep starts and stops its emitters as he walks or stands,
 * while Step, called by the clip's OnStep event, plays the sound and leaves one print. Switching
 * the component off stops the emitters and forgets the surface.
 */
namespace GameCore.Gameplay;

/// <summary>Knows what a character walks on: the ground under his feet makes the dust behind him, his footprints and the sound of each step.</summary>
public sealed class CharacterFootstepController : Component, IFrameStep
{
    private const string Nowhere = "None";
    private const float Depth = 50, SlowestWalk = 0.3f, Apart = 0.25f; // metres between two looks at the ground

    private IAudioService? _audio;
    private AnimationEventsHandler? _events;
    private Action? _step;
    private Footstep? _current;
    private Vector3 _lastPosition, _lookedAt;
    private bool _isWalking;

    public uint SurfaceMask { get; init; } = Layers.Solid | Layers.Ground;
    public IReadOnlyList<Footstep> Footsteps { get; init; } = [];

    /// <summary>From where to look down, as seen from the character.</summary>
    public Vector3 Offset { get; init; } = new(0, 0.3f, 0);

    public string CurrentSurface { get; private set; } = Nowhere;

    public void Enable() => Enabled = true;

    public void Disable() => Enabled = false;

    public void FrameStep(float seconds)
    {
        // Squares are compared to spare the root. In a frame of 0.02 s he walks if he has moved
        // more than 0.3 * 0.02 = 0.006 m, height included.
        var isWalking = Vector3.DistanceSquared(Object.Position, _lastPosition) > SlowestWalk * SlowestWalk * seconds * seconds;
        _lastPosition = Object.Position;
        // Comes before _isWalking changes: a footstep found on the first walking frame is stored
        // by Change, and then played once below.
        if (isWalking && (CurrentSurface == Nowhere || Vector3.DistanceSquared(Object.Position, _lookedAt) > Apart * Apart)) LookDown();
        if (isWalking == _isWalking) return;
        _isWalking = isWalking;
        if (isWalking) Play(_current);
        else Stop(_current);
    }

    protected override void OnEnabled()
    {
        _events ??= Object.FindBelow<AnimationEventsHandler>();
        _events?.OnStep += _step ??= Step;
    }

    protected override void OnDisabled()
    {
        _events?.OnStep -= _step;
        Change(null);
        // Needed because LookDown returns early on an unchanged surface: without it he would get
        // no footstep back on the same ground.
        CurrentSurface = Nowhere;
        _isWalking = false;
    }

    [Inject]
    private void Construct(IAudioService? audio = null) => _audio = audio;

    private void Change(Footstep? next)
    {
        if (next == _current) return;
        Stop(_current);
        _current = next;
        if (_isWalking) Play(next);
    }

    private static void Play(Footstep? footstep)
    {
        footstep?.Footprint?.Play();
        footstep?.FootstepSmoke?.Play();
    }

    private static void Stop(Footstep? footstep)
    {
        footstep?.Footprint?.Stop();
        footstep?.FootstepSmoke?.Stop();
    }

    private void LookDown()
    {
        _lookedAt = Object.Position;
        // Where the ray finds nothing, the last surface stays.
        if (!World.Space.Ray(Object.Position + Offset, -Vector3.UnitY, Depth, out var hit, SurfaceMask) || hit.Surface == CurrentSurface) return;
        CurrentSurface = hit.Surface;
        Change(FootstepOn(hit.Surface));
    }

    private void Step()
    {
        if (_current?.Sound is { } sound) _audio?.Play(sound, Object.Position, maxCounts: _current.MostSounds);
        if (_current?.Footprint is not { } print) return;
        // The print's x changes sign with each step, 0.1 to -0.1 and back.
        print.Object.LocalPosition *= new Vector3(-1, 1, 1); // now the other foot
        print.Emit(1);
    }

    private Footstep? FootstepOn(string surface)
    {
        for (var i = 0; i < Footsteps.Count; i++)
            if (Footsteps[i].SurfaceTag == surface) return Footsteps[i];
        return null;
    }
}
