namespace Kestrum.Modules.Haptic;

[StoredAs("Kestrum.Modules.Haptic.HapticSaveData")]
public sealed class HapticSaveData : RootSaveData
{
    public bool Enabled = true;
}
