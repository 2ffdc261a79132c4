/*
 * Holds the saved choice about vibrations, which starts as on.
 */
namespace Kestrum.Modules.Haptic;

[StoredAs("Kestrum.Modules.Haptic.HapticSaveData")]
internal sealed class HapticSaveData : RootSaveData
{
    public bool Enabled = true;
}
