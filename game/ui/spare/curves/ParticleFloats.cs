/*
 * Gives tweens one number to read and write for each setting of an effect, so that they need not
 * know where it lives. Both methods must pair the same setting with the same property, or Restore
 * would write a value back to the wrong place.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Reads and writes those settings of an effect that tweens may drive.</summary>
internal static class ParticleFloats
{
    extension(ParticleEmitter effect)
    {
        // Speed and size are told by their Y alone. EmissionRate and TurnOff both fall through to
        // the rate.
        public float Read(ParticleFloatProperty property) => property switch
        {
            ParticleFloatProperty.StartSpeed => effect.Look.Speed.Y,
            ParticleFloatProperty.StartSize => effect.Look.Size.Y,
            ParticleFloatProperty.SimulationSpeed => effect.Speed,
            ParticleFloatProperty.StartAlpha => effect.StartColor.A,
            _ => effect.Rate,
        };

        public void Write(ParticleFloatProperty property, float value)
        {
            switch (property)
            {
                // Look is replaced by a changed copy, which keeps its other settings.
                case ParticleFloatProperty.StartSpeed: effect.Look = effect.Look with { Speed = new(value) }; break;
                case ParticleFloatProperty.StartSize: effect.Look = effect.Look with { Size = new(value) }; break;
                case ParticleFloatProperty.SimulationSpeed: effect.Speed = value; break;
                case ParticleFloatProperty.StartAlpha: effect.StartColor = effect.StartColor.WithOpacity(value); break;
                default: effect.Rate = value; break;
            }
        }
    }
}
