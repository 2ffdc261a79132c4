using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Each texture of the world has a unit of its own, named like its sampler. The first one is left to everybody else.</summary>
internal enum Unit
{
    free, shadowMap, heights, shades, ground, sheet, farSheet, paving, detail, sleep, lamps, bones, materials, coats, instances, firsts, depths, paints, forms,
}

internal static class Units
{
    public static readonly int Count = Enum.GetValues<Unit>().Length;

    /// <summary>What is bound from now on is bound to this unit.</summary>
    public static void Activate(this GL gl, Unit unit) => gl.ActiveTexture(TextureUnit.Texture0 + (int)unit);

    /// <summary>The unit stays the active one.</summary>
    public static void Bind(this GL gl, Unit unit, uint texture)
    {
        gl.Activate(unit);
        gl.BindTexture(TextureTarget.Texture2D, texture);
    }
}
