/*
 * Decides which field a StatValue reads; Constant is the default.
 */
namespace GameCore.Gameplay.Breeding;

public enum ValueMode { Constant, ConstantsRange }
