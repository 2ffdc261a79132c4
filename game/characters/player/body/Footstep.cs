namespace GameCore.Gameplay;

/// <summary>What a step leaves behind on one kind of ground, and how it sounds.</summary>
/// <param name="Footprint">One is left by each step, to both sides in turn.</param>
/// <param name="MostSounds">As many such steps are heard at once, whoever makes them; -1 sets no limit.</param>
public sealed record Footstep(
    string SurfaceTag,
    ParticleEmitter? Footprint = null,
    ParticleEmitter? FootstepSmoke = null,
    AudioData? Sound = null,
    int MostSounds = -1);
