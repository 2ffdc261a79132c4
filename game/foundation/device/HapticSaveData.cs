namespace Kestrum.Modules.Haptic;

public sealed class HapticSaveData : RootSaveData
{
    public bool Enabled = true;
}
