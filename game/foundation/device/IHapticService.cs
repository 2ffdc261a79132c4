namespace Kestrum.Modules.Haptic;

/// <summary>Short vibrations, where a device has them, and the player's choice to do without.</summary>
internal interface IHapticService
{
    /// <summary>Whether there is anything here that could vibrate.</summary>
    bool HasDevice { get; }

    bool Enabled { get; }

    void Initialize();
    void Enable(bool enable);
    void Light();
    void Medium();
    void Heavy();
    void TapUI();
}
