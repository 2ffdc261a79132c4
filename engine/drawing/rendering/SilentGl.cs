using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A graphics card that draws nothing and answers at once, so that only our own work is measured.</summary>
public static unsafe class SilentGl
{
    /// <param name="isProcessor">It says that it has no card.</param>
    /// <param name="heard">Answers some of the calls in its place: the address of a function by its name, or 0.</param>
    public static GL Open(bool isProcessor = false, Func<string, nint>? heard = null) => GL.GetApi(name => name switch
    {
        _ when heard?.Invoke(name) is { } other and not 0 => other,
        "glGetString" when isProcessor => (nint)(delegate* unmanaged[Cdecl]<int, byte*>)&SayProcessor,
        "glGetShaderiv" or "glGetProgramiv" => (nint)(delegate* unmanaged[Cdecl]<uint, int, int*, void>)&SayYes,
        _ when name.StartsWith("glGen") && name != "glGenerateMipmap" => (nint)(delegate* unmanaged[Cdecl]<int, uint*, void>)&Name,
        "glCreateProgram" or "glCreateShader" => (nint)(delegate* unmanaged[Cdecl]<uint>)&Create,
        _ => (nint)(delegate* unmanaged[Cdecl]<nint>)&Return,
    });

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static nint Return() => 0; // whatever is handed over; the caller clears it away

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static byte* SayProcessor(int _) => (byte*)Unsafe.AsPointer(ref MemoryMarshal.GetReference("Software"u8)); // it never moves

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void SayYes(uint _, int what, int* answer) => *answer = 1;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static uint Create() => 1; // 0 would mean that there is none yet

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Name(int count, uint* names)
    {
        for (var i = 0; i < count; i++) names[i] = (uint)i + 1;
    }
}
