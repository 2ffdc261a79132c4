/*
 * Shapes a ParticleLook chooses from; Soft, the zero value, applies when none is set.
 */
namespace Engine;

public enum ParticleShape { Soft, Disc, Star, Heart, Leaf, Chip, Drop, Ring, Streak, Bubble, Footprint }
