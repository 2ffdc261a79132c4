/*
 * Tells ParticleFloats which setting to touch; TurnOff shares the rate with EmissionRate.
 */
namespace KestrumTemplates.RvPlacements;

internal enum ParticleFloatProperty { StartSpeed, StartSize, SimulationSpeed, EmissionRate, TurnOff, StartAlpha }
