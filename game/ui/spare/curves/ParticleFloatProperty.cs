namespace KestrumTemplates.RvPlacements;

public enum ParticleFloatProperty { StartSpeed, StartSize, SimulationSpeed, EmissionRate, TurnOff, StartAlpha }
