/*
 * Sings one line, one note at a time, by adding up harmonics and filtering them. Band calls Begin
 * to leave a note waiting, and Play, step by step, lets Turn take it over, asks PitchAt and
 * VolumeAt where the note stands, and has Sing and Colour make the samples. Phase, volume and
 * filter state live on between steps and blocks, so that neighbouring notes join without a break.
 */
namespace Content.Sounds;

/// <summary>Plays a tune on a blown or bowed instrument: within a phrase the pitch slides and the breath goes on.</summary>
internal sealed class Singer
{
    private const float Slide = 0.05f, Tongue = 0.015f, Full = 0.07f, Parting = 0.02f; // seconds
    private const float TrembleFrom = 0.18f, TrembleFull = 0.6f, TremblesASecond = 5.2f, TrembleDepth = 0.006f;

    private readonly Timbre _timbre;
    private readonly Seat _seat;
    private readonly float _release;
    private readonly Resonance[] _body;
    private Resonance _breath, _air, _ceiling;
    private Onset _note, _next;
    /// <summary>
    /// The huge starting time means that no note is sounding: Play skips its steps, and the first
    /// Turn counts as one after a pause.
    /// </summary>
    private float _pitch, _from, _volume, _startVolume, _attack, _phase, _time = float.MaxValue;
    private int _wait = -1;
    /// <summary>
    /// Must not be 0, since the shifts in Noise would then give 0 for ever.
    /// </summary>
    private uint _chance = 1;

    public Singer(Musician musician)
    {
        _timbre = musician.Sings!;
        _seat = Seat.Of(musician);
        _release = (float)musician.Release;
        _body = new Resonance[_timbre.Body.Length];
        for (var i = 0; i < _body.Length; i++) _body[i].Tune(_timbre.Body[i].Hertz, _timbre.Body[i].Sharpness);
        _air.Tune(_timbre.Air.Hertz, MathF.Max(_timbre.Air.Sharpness, 0.1f));
        _ceiling.Tune(_timbre.Ceiling, 0.7f);
    }

    /// <param name="wait">Samples from now.</param>
    public void Begin(Onset note, int wait)
    {
        // There is room for one waiting note; another call before its turn replaces it.
        _next = note;
        _wait = wait;
    }

    public void Play(Bus bus)
    {
        Span<float> step = stackalloc float[Sound.Step];
        for (var at = 0; at < bus.Length; at += Sound.Step)
        {
            // Notes begin on step borders: if a step were 32 samples, a wait of 40 would leave 8
            // and then -24, so the note would start with the second step, at 32.
            if (_wait >= 0 && (_wait -= Sound.Step) < 0) Turn();
            // Silence alone is not enough to skip, as a fresh note also starts from volume 0.
            if (_volume == 0 && _time > Seconds(_note.Length) + _release) continue;
            var before = _volume;
            var after = VolumeAt(_time);
            _volume = after;
            var sung = step[..Math.Min(Sound.Step, bus.Length - at)];
            Sing(sung, PitchAt(_time));
            // The volume is worked out once a step and drawn as a straight line between, since a
            // jump would click.
            for (var i = 0; i < sung.Length; i++) sung[i] *= before + (after - before) * i / sung.Length;
            bus.Add(sung, at, _seat);
            _time += (float)Sound.Step / Sound.Rate;
        }
    }

    /// <summary>The next note; after a pause it begins a phrase.</summary>
    private void Turn()
    {
        // Compares with the old note, so it has to come before _note and _time are replaced. A
        // note that follows within 0.05 seconds slides from the old pitch and starts firmly at
        // 0.75; after a longer gap it rises from slightly below its own pitch and starts at 0.4.
        var hasPaused = _time > Seconds(_note.Length) + Slide;
        _pitch = (float)Pitch.Hertz(_next.Pitch);
        _from = hasPaused ? (float)Pitch.Hertz(_next.Pitch - 0.6) : (float)Pitch.Hertz(_note.Pitch);
        _attack = hasPaused ? 0.4f : 0.75f;
        _startVolume = _volume;
        _note = _next;
        _time = 0;
    }

    private static float Seconds(int samples) => (float)samples / Sound.Rate;

    private float PitchAt(float time)
    {
        var pitch = time < Slide ? _from + (_pitch - _from) * time / Slide : _pitch;
        // The tremble sets in late: none until 0.18 seconds, half its depth at 0.39 and all of it
        // from 0.6.
        var depth = Math.Clamp((time - TrembleFrom) / (TrembleFull - TrembleFrom), 0, 1) * TrembleDepth;
        return pitch * (1 + depth * MathF.Sin(MathF.Tau * TremblesASecond * time));
    }

    private float VolumeAt(float time)
    {
        // At strength 1 after a pause, the volume reaches 0.4 at 0.015 seconds and 1 at 0.07,
        // sinks to 0.8 shortly before the end, and fades to 0 over the release. The exact 0 past
        // that point is what lets Play skip the singer.
        var end = Seconds(_note.Length);
        var strength = _note.Strength;
        if (time > end + _release) return 0;
        if (time < Tongue) return _startVolume + (strength * _attack - _startVolume) * time / Tongue;
        if (time < Full) return strength * (_attack + (1 - _attack) * (time - Tongue) / (Full - Tongue));
        if (time < end - Parting) return strength * (1 - 0.2f * (time - Full) / MathF.Max(end - Parting - Full, 0.01f));
        return strength * 0.8f * Math.Clamp(1 - (time - end + Parting) / (_release + Parting), 0, 1);
    }

    private void Sing(Span<float> sung, float hertz)
    {
        // Leaves out harmonics above 18,000 hertz: at 440 hertz at most 40 are summed.
        var harmonics = _timbre.Harmonics.AsSpan(0, Math.Min(_timbre.Harmonics.Length, (int)(18_000 / hertz)));
        var turn = MathF.Tau * hertz / Sound.Rate;
        var (sin, cos) = MathF.SinCos(_phase);
        var (turnSin, turnCos) = MathF.SinCos(turn);
        if (_timbre.Breath.Volume > 0) _breath.Tune(hertz, _timbre.Breath.Sharpness);
        foreach (ref var sample in sung)
        {
            float before = 0, now = sin, sum = 0; // sin(nx) from sin((n-1)x) and sin((n-2)x)
            foreach (var harmonic in harmonics)
            {
                sum += now * harmonic;
                var next = 2 * cos * now - before;
                before = now;
                now = next;
            }
            // The cosine below needs the sine from before this turn.
            var old = sin;
            sin = sin * turnCos + cos * turnSin;
            cos = cos * turnCos - old * turnSin;
            sample = Colour(sum);
        }
        // Carrying the phase on keeps the wave unbroken when the next step has another pitch.
        _phase = (_phase + turn * sung.Length) % MathF.Tau;
    }

    private float Colour(float tone)
    {
        var noise = Noise();
        if (_timbre.Breath.Volume > 0) tone += _breath.Band(noise) * _timbre.Breath.Volume;
        if (_timbre.Air.Volume > 0) tone += _air.Band(noise) * _timbre.Air.Volume;
        // Breath and air are already in the tone here, so the body rings with them too; the
        // ceiling comes last and softens everything.
        var heard = tone * _timbre.Itself;
        for (var i = 0; i < _body.Length; i++) heard += _body[i].Band(tone) * _timbre.Body[i].Volume;
        return _ceiling.Low(heard);
    }

    private float Noise()
    {
        _chance ^= _chance << 13;
        _chance ^= _chance >> 17;
        _chance ^= _chance << 5;
        return (int)_chance * (1f / int.MaxValue);
    }
}
