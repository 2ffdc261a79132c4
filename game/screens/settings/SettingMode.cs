namespace Kestrum.UI.SettingsUI;

/// <summary>What a row shows.</summary>
public enum SettingMode { Both, Toggle, Slider }
