using System.Numerics;

namespace Engine;

/// <summary>A small effect. It plays by itself, or is stepped by hand; its particles can be read one by one.</summary>
public sealed class ParticleEmitter(ParticleLook look) : Component
{
    private Particle[] _particles = new Particle[Math.Min(look.Most, 16)];
    private float _owed;
    private bool _isNew; // plays by itself from the next frame on, when whoever switched it on has brought it to its place

    public ParticleLook Look { get; set; } = look;

    /// <summary>The colour and the rate may be changed while it plays.</summary>
    public Color StartColor { get; set; } = look.Color;

    public float Rate { get; set; } = look.Rate;

    /// <summary>Of all that is out.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>How fast everything in it runs.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Lets particles out.</summary>
    public bool IsEmitting { get; private set; }

    /// <summary>Stands still, except when stepped by hand.</summary>
    public bool IsPaused { get; set; }

    /// <summary>Seconds since the start of the round.</summary>
    public float Time { get; private set; }

    public int Count { get; private set; }

    /// <summary>Emits, or still has particles out.</summary>
    public bool IsAlive => IsEmitting || Count > 0;

    public ReadOnlySpan<Particle> Particles => _particles.AsSpan(0, Count);

    /// <summary>Starts, or goes on after a pause. With all effects below its object, unless told otherwise.</summary>
    public void Play(bool withChildren = true)
    {
        _isNew = false;
        if (!IsEmitting)
        {
            IsEmitting = true;
            Time = 0;
            _owed = 0;
            Emit(Look.Burst);
        }
        IsPaused = false;
        if (withChildren) ForChildren(static child => child.Play(false));
    }

    /// <summary>Lets no more particles out. Those that are out live on, unless they are cleared.</summary>
    public void Stop(bool clear = false, bool withChildren = true)
    {
        IsEmitting = false;
        if (clear) Count = 0;
        if (!withChildren) return;
        if (clear) ForChildren(static child => child.Stop(true, false));
        else ForChildren(static child => child.Stop(false, false));
    }

    public void Clear(bool withChildren = true)
    {
        Count = 0;
        if (withChildren) ForChildren(static child => child.Clear(false));
    }

    public void Emit(int count)
    {
        for (count = Math.Min(count, Look.Most - Count); count > 0; count--)
        {
            if (Count == _particles.Length) Array.Resize(ref _particles, Math.Min(Math.Max(Count * 4, 32), Look.Most));
            _particles[Count++] = New(World.LookChance);
        }
    }

    /// <summary>Moves it on by hand. It stands still afterwards, until it is played again.</summary>
    public void Simulate(float seconds, bool withChildren = true)
    {
        IsPaused = true;
        Step(seconds);
        if (!withChildren) return;
        foreach (var child in Object.Children) SimulateTree(child, seconds);
    }

    /// <summary>Smoke fades with the house that it comes from.</summary>
    public float Shown => Opacity * (Source?.Opacity ?? 1);

    /// <summary>The view that it hangs below. For one that hangs below none, whatever it rises from, as far as that has faded.</summary>
    internal View? Source { get; set; }

    internal bool HangsBelowView { get; private set; }

    internal void Advance(Clock clock)
    {
        if (_isNew) Play(false);
        if (!IsPaused && IsAlive) Step(clock.Delta * Speed);
    }

    protected override void OnEnabled()
    {
        World.Views.Emitters.Add(this);
        Source = Object.FindAbove<View>();
        HangsBelowView = Source != null;
        _isNew = Look.PlaysAtOnce;
    }

    protected override void OnDisabled()
    {
        World.Views.Emitters.Remove(this);
        IsEmitting = false;
        Count = 0;
        _isNew = false;
    }

    private void Step(float seconds)
    {
        if (IsEmitting) Release(seconds);
        var slower = MathF.Exp(-Look.Drag * seconds);
        for (var i = Count - 1; i >= 0; i--)
        {
            ref var one = ref _particles[i];
            one.Remaining -= seconds;
            if (one.Remaining <= 0)
            {
                // The others keep their order: reports are made in it.
                _particles.AsSpan(i + 1, Count - i - 1).CopyTo(_particles.AsSpan(i));
                Count--;
                continue;
            }
            one.Velocity = (one.Velocity + Look.Pull * seconds) * slower;
            one.Position += one.Velocity * seconds;
            one.Angle += one.Spin * seconds;
        }
    }

    private void Release(float seconds)
    {
        Time += seconds;
        _owed += Rate * seconds;
        var count = (int)_owed;
        _owed -= count;
        Emit(count);
        if (Time < Look.Duration) return;
        if (!Look.Loops)
        {
            IsEmitting = false;
            return;
        }
        Time %= MathF.Max(Look.Duration, 0.01f);
        Emit(Look.Burst);
    }

    private Particle New(Random chance)
    {
        float Any(Vector2 range) => float.Lerp(range.X, range.Y, chance.NextSingle());
        float Side() => chance.NextSingle() * 2 - 1;
        var position = new Vector3(Side(), Side(), Side()) * Look.Spread / 2;
        var way = Vector3.Normalize(Vector3.Lerp(Vector3.UnitY, new Vector3(Side(), Side(), Side()), Look.Cone) + new Vector3(0, 1e-4f, 0));
        if (Look.IsInWorld)
        {
            position = Object.ToWorld(position);
            way = Vector3.Transform(way, Object.Rotation);
        }
        var life = Any(Look.Lifetime);
        var scale = Look.IsInWorld ? MathF.Abs(Object.Scale.Y) : 1;
        return new()
        {
            Position = position, Velocity = way * Any(Look.Speed) * scale, Lifetime = life, Remaining = life, Size = Any(Look.Size) * scale,
            Angle = Look.TurnsWithObject ? -Object.Yaw : Look.Spin == 0 ? 0 : chance.NextSingle() * 360,
            Spin = Look.Spin * Side(),
            Color = Look.OtherColor.A > 0 ? Color.Mix(StartColor, Look.OtherColor, chance.NextSingle()) : StartColor,
        };
    }

    private void ForChildren(Action<ParticleEmitter> act)
    {
        for (var i = 0; i < Object.Children.Count; i++) ForTree(Object.Children[i], act);
    }

    private static void SimulateTree(SceneObject one, float seconds)
    {
        one.Find<ParticleEmitter>()?.Simulate(seconds, false);
        foreach (var child in one.Children) SimulateTree(child, seconds);
    }

    private static void ForTree(SceneObject one, Action<ParticleEmitter> act)
    {
        if (one.Find<ParticleEmitter>() is { } emitter) act(emitter);
        for (var i = 0; i < one.Children.Count; i++) ForTree(one.Children[i], act);
    }
}
