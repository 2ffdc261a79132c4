namespace GameCore.Gameplay;

/// <summary>What a step leaves behind on one kind of ground, and how it sounds.</summary>
public sealed record Footstep(string SurfaceTag, ParticleEmitter? Footprint = null, ParticleEmitter? FootstepSmoke = null, AudioData? Sound = null);
