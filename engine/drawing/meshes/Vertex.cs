using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The one vertex format of everything in the world, 28 bytes.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vertex
{
    public Vector3 Position;

    /// <summary>Three signed bytes, and in the fourth how open the place is to the sky.</summary>
    public uint Normal;

    /// <summary>RGB, and in A how much the tint of its view counts here.</summary>
    public uint Color;

    /// <summary>Bone, bone, weight, weight. On things without bones the first byte tells how far the wind moves it, and the second is its finish.</summary>
    public uint Skin;

    /// <summary>Two 16-bit fractions of the texture sheet, for what wears a material.</summary>
    public uint Sheet;

    public Finish Finish
    {
        readonly get => (Finish)(Skin >> 8);
        set => Skin = Skin & 0xFF | (uint)value << 8;
    }

    /// <summary>The wind moves it, unless it has bones: leaves carry nothing and bar no way.</summary>
    public readonly bool Sways => (Skin & 0xFF) > 0;

    public static uint Pack(Vector3 normal, float open = 1) => Byte(normal.X) | Byte(normal.Y) << 8 | Byte(normal.Z) << 16 | Byte(open) << 24;

    public static uint Pack(Vector2 sheet) => (uint)(Math.Clamp(sheet.X, 0, 1) * 65535) | (uint)(Math.Clamp(sheet.Y, 0, 1) * 65535) << 16;

    /// <summary>What a vertex follows: a bone, and for a share from 0 to 1 another one.</summary>
    public static uint PackSkin(int bone, int other = 0, float share = 0)
    {
        var minor = (uint)(share * 255);
        return (uint)bone | (uint)other << 8 | (255 - minor) << 16 | minor << 24;
    }

    public static Vector3 Unpack(uint normal) => new Vector3((sbyte)normal, (sbyte)(normal >> 8), (sbyte)(normal >> 16)) / 127;

    /// <summary>A packed direction as it is after a move; how open the place is stays.</summary>
    internal static uint Turn(uint normal, in Matrix4x4 place) =>
        Pack(Vector3.Normalize(Vector3.TransformNormal(Unpack(normal), place))) & 0xFFFFFF | normal & 0xFF000000;

    private static uint Byte(float value) => (byte)(sbyte)MathF.Round(Math.Clamp(value, -1, 1) * 127);
}
