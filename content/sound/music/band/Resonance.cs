/*
 * Shapes sound sample by sample: Tune sets the coefficients and must come first, then Band or Low
 * sends each sample through Run, whose two stored values carry over to the next call.
 */
namespace Content.Sounds;

/// <summary>A filter that goes on from block to block.</summary>
internal struct Resonance
{
    private float _first, _second, _damping, _a1, _a2, _a3;

    public void Tune(float hertz, float sharpness)
    {
        // The tangent grows without bound towards half the sample rate, so the ratio stops at
        // 0.49.
        var tuning = MathF.Tan(MathF.PI * Math.Clamp(hertz / Sound.Rate, 0.0002f, 0.49f));
        _damping = 1 / sharpness;
        _a1 = 1 / (1 + tuning * (tuning + _damping));
        _a2 = tuning * _a1;
        _a3 = tuning * _a2;
    }

    /// <summary>What lies round its pitch.</summary>
    public float Band(float sample)
    {
        Run(sample, out var middle, out _);
        // The damping brings the gain at the tuned pitch to 1, whatever the sharpness.
        return middle * _damping;
    }

    /// <summary>What lies below it.</summary>
    public float Low(float sample)
    {
        Run(sample, out _, out var bottom);
        return bottom;
    }

    private void Run(float sample, out float middle, out float bottom)
    {
        var rest = sample - _second;
        middle = _a1 * _first + _a2 * rest;
        bottom = _second + _a2 * _first + _a3 * rest;
        _first = 2 * middle - _first;
        _second = 2 * bottom - _second;
    }
}
