using Content.Sounds;

namespace Content.Interface;

/// <summary>A slider ticks at each notch that it passes, so that one hears how loud the sounds are while setting them.</summary>
public sealed class SliderSounds(Slider slider, Heard tick) : Component
{
    private const int Notches = 10;

    private int _notch;

    private int Notch => (int)(slider.Value * Notches);

    /// <summary>Not before: the stored value is put in without a sound.</summary>
    protected override void OnStarted()
    {
        _notch = Notch;
        slider.Changed += Tick;
    }

    private void Tick(float value)
    {
        if (Notch != _notch) tick.Play();
        _notch = Notch;
    }
}
