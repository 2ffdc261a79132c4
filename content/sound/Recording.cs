using System.Buffers.Binary;

namespace Content.Sounds;

/// <summary>Listens in place of a device: a game without one can be heard and measured, as fast as its frames run.</summary>
public sealed class Recording : IDisposable
{
    private readonly World _world;
    private readonly Mixer _mixer;
    private readonly IDisposable _hook;
    private readonly FileStream? _file;
    private readonly float[] _block = new float[Mixer.Block * 2];
    private readonly byte[] _bytes = new byte[Mixer.Block * 2 * sizeof(float)];
    private double _heardUntil;

    /// <param name="file">Where it is kept, as floats of two channels; nowhere if there is none.</param>
    public Recording(World world, string? file)
    {
        _world = world;
        _mixer = world.Container.Get<Mixer>();
        _heardUntil = world.Clock.RealTime;
        if (file != null) _file = File.Create(file);
        _hook = world.Frame.On(Phase.End, Listen);
    }

    public LoudnessMeter Meter { get; } = new();

    public void Dispose()
    {
        _hook.Dispose();
        _file?.Dispose();
    }

    private void Listen()
    {
        const double Seconds = (double)Mixer.Block / SoundClip.Rate;
        for (; _heardUntil + Seconds <= _world.Clock.RealTime; _heardUntil += Seconds)
        {
            _mixer.Mix(_block);
            Meter.Add(_block);
            for (var i = 0; i < _block.Length; i++) BinaryPrimitives.WriteSingleLittleEndian(_bytes.AsSpan(i * sizeof(float)), _block[i]);
            _file?.Write(_bytes);
        }
    }
}
