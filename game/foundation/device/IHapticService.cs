namespace Kestrum.Modules.Haptic;

/// <summary>Short vibrations, where a device has them, and the player's choice to do without.</summary>
internal interface IHapticService
{
    bool Enabled { get; }

    void Initialize();
    void Enable(bool enable);
    void Light();
    void Medium();
    void Heavy();
    void TapUI();
}
