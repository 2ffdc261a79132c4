namespace GameModules.ParticleSystemProcessorService;

/// <summary>A particle at the end of its life. The place is one in the world, unless its effect moves along with an object.</summary>
internal readonly record struct ParticleInfo(ParticleEmitter ParentParticleSystem, Vector3 RelativePosition, float RemainingLifetime);
