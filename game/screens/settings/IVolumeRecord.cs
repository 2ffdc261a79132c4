namespace Kestrum.UI.SettingsUI;

/// <summary>A stored volume, whatever name it is stored under.</summary>
public interface IVolumeRecord
{
    float Volume { get; set; }
}
