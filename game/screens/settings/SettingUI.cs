namespace Kestrum.UI.SettingsUI;

/// <summary>One value with a slider and a switch that always agree: on is full, and nothing is off.</summary>
public sealed class SettingUI : Component
{
    private bool _lockValue;

    public Slider? Slider { get; init; }
    public Switch? Toggle { get; init; }
    public SettingMode Mode { get; init; }

    public float Value { get; private set; }

    public event Action<float>? OnChangeValue;

    public void Initialize(float value)
    {
        SetValue(value);
        Slider?.Changed += SetValue;
        Toggle?.Changed += isOn => SetValue(isOn ? 1 : 0);
    }

    public void Initialize(bool value) => Initialize(value ? 1 : 0);

    public void SetValue(float value)
    {
        if (_lockValue) return;
        _lockValue = true;
        Value = value;
        Slider?.Value = value;
        Toggle?.IsOn = value > 0;
        _lockValue = false;
        OnChangeValue?.Invoke(value);
    }
}
