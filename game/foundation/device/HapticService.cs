namespace Kestrum.Modules.Haptic;

/// <summary>A desktop has nothing that could vibrate; the player's choice is kept all the same.</summary>
internal sealed class HapticService(ISaveService saveService) : IHapticService
{
    private const string SaveKey = "haptic";

    public bool HasDevice => false;

    public bool Enabled { get; private set; } = true;

    public void Initialize() => Enabled = saveService.Load<HapticSaveData>(SaveKey).Enabled;

    public void Enable(bool enable)
    {
        Enabled = enable;
        saveService.Save(SaveKey, new HapticSaveData { Enabled = enable });
    }

    public void Light() { }

    public void Medium() { }

    public void Heavy() { }

    public void TapUI() { }
}
