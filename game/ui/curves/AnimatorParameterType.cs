/*
 * Tells four kinds of parameter apart; an unset value reads as Float.
 */
namespace KestrumTemplates.RvPlacements;

public enum AnimatorParameterType { Float, Int, Bool, Trigger }
