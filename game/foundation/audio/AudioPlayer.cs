namespace GameModules.AudioSystem;

/// <summary>Lets one sound be heard after the other.</summary>
internal sealed class AudioPlayer : IAudioPlayer
{
    private SceneObject? _owner;
    private Vector3 _offset; // from the owner, who carries the sound along
    private double _endsAt;

    public SoundSource Source { get; } = new();

    public AudioData AudioData { get; private set; } = null!;

    /// <summary>In real time, in which sounds are heard.</summary>
    public double StartedAt { get; private set; }

    public float Volume
    {
        get => Source.Volume;
        set => Source.Volume = value;
    }

    public event Action<IAudioPlayer>? OnStopped;

    public void Setup(AudioData data, SoundClip? clip, SoundGroup? group, float pitch, Vector3 position, SceneObject? owner, Clock clock)
    {
        AudioData = data;
        _owner = owner;
        _offset = owner == null ? default : position - owner.Position;
        Source.Clip = clip;
        Source.Group = group;
        Source.Position = position;
        Source.Volume = data.Volume;
        Source.Pitch = pitch;
        Source.Loop = data.Loop;
        Source.Sway = (data.Pitch.Y - data.Pitch.X) / 2;
        Source.Priority = data.Priority;
        Source.SpatialBlend = data.SpatialBlend;
        Source.Spread = data.Spread;
        Source.RollOff = data.RollOffMode;
        (Source.MinDistance, Source.MaxDistance) = (data.MinSoundDistance, data.MaxSoundDistance);
        Source.Leads = data.Leads;
        StartedAt = clock.RealTime;
        _endsAt = data.Loop ? double.PositiveInfinity : StartedAt + (clip?.Seconds ?? 0) / pitch;
    }

    /// <summary>Goes where its owner is. False when the sound is over, or its owner gone or switched off.</summary>
    public bool Follow(double realTime)
    {
        if (realTime >= _endsAt) return false;
        if (_owner == null) return true;
        if (!_owner.IsAlive() || !_owner.IsActive) return false;
        Source.Position = _owner.Position + _offset;
        return true;
    }

    public void End()
    {
        var stopped = OnStopped;
        _owner = null;
        OnStopped = null;
        stopped?.Invoke(this);
    }
}
