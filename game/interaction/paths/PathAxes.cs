/*
 * Names axes as separate bits: X and Z together make 5.
 */
namespace GameModules.InteractableSystem;

[Flags]
public enum PathAxes { None = 0, X = 1, Y = 2, Z = 4 }
