using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>Lets the sound device play what the mixer makes. Without a device the same calls run against a silent one that takes the same time.</summary>
public sealed unsafe class Speakers : IDisposable
{
    private readonly SDL_AudioStream* _stream;
    private readonly GCHandle _self;
    private readonly PausingMix _mix;
    private readonly float[] _block = GC.AllocateArray<float>(Mixer.Block * 2, pinned: true);

    private Speakers(Mixer mixer)
    {
        _mix = new(mixer);
        _self = GCHandle.Alloc(this);
        QuietLibrary();
        _stream = OpenStream();
        if (_stream == null)
        {
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL_SetHintWithPriority(SDL_HINT_AUDIO_DRIVER, "dummy"u8, SDL_HintPriority.SDL_HINT_OVERRIDE);
            _stream = OpenStream();
        }
        if (_stream != null) SDL_ResumeAudioStreamDevice(_stream);
    }

    /// <summary>No device is no error: then nobody hears anything.</summary>
    public static Speakers Open(Mixer mixer, Log log)
    {
        var speakers = new Speakers(mixer);
        if (speakers._stream == null) log.Info($"[Speakers] There is no sound: {SDL_GetError()}");
        return speakers;
    }

    public void Dispose()
    {
        if (_stream != null) SDL_DestroyAudioStream(_stream);
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
        _self.Free();
    }

    private SDL_AudioStream* OpenStream()
    {
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO)) return null;
        var format = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundClip.Rate };
        return SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &format, &More, GCHandle.ToIntPtr(_self));
    }

    /// <summary>Linux's sound library writes pages to the console when there is no device. Nobody needs to read them.</summary>
    private static void QuietLibrary()
    {
        if (OperatingSystem.IsLinux()
            && NativeLibrary.TryLoad("libasound.so.2", out var library)
            && NativeLibrary.TryGetExport(library, "snd_lib_error_set_handler", out var listen))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)listen)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Ignore() { } // whatever is handed over; the caller clears it away

    /// <summary>Called on the device's own thread whenever it needs more.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void More(nint self, SDL_AudioStream* stream, int bytes, int total)
    {
        var speakers = (Speakers)GCHandle.FromIntPtr(self).Target!;
        for (var block = speakers._block; bytes > 0; bytes -= block.Length * sizeof(float))
        {
            speakers._mix.Mix(block);
            fixed (float* samples = block) SDL_PutAudioStreamData(stream, (nint)samples, block.Length * sizeof(float));
        }
    }
}
