using Silk.NET.OpenGL;
using static Silk.NET.OpenGL.BlendingFactor;
using static Silk.NET.OpenGL.EnableCap;

namespace Engine;

/// <summary>How a pass draws. Each begins with one of these, and so depends on nothing that another has left.</summary>
/// <param name="Hidden">The side of each triangle that is left out, where sides count.</param>
/// <param name="Covers">It hides what is drawn behind it later.</param>
/// <param name="New">How much of it is mixed with what was there.</param>
internal readonly record struct Manner(
    EnableCap[] On,
    TriangleFace Hidden = TriangleFace.Back,
    DepthFunction Nearness = DepthFunction.Less,
    bool Covers = true,
    BlendingFactor New = SrcAlpha,
    BlendingFactor Old = OneMinusSrcAlpha,
    bool HasColor = true,
    bool HasOpacity = true)
{
    public static readonly Manner
        Sheet = new([]), // all over its target, whatever was there
        Solid = new([DepthTest, CullFace]),
        Unseen = new([DepthTest, CullFace, RasterizerDiscard]), // only its corners count, or what the driver gets ready for it
        Shadow = new([DepthTest, CullFace, PolygonOffsetFill]),
        Flat = new([DepthTest]), // a blade of grass is seen from both sides
        Cut = new([DepthTest, CullFace, ClipDistance0]),
        CutInside = new([DepthTest, CullFace, ClipDistance0], TriangleFace.Front), // one looks into it from above
        Sky = new([DepthTest], Nearness: DepthFunction.Lequal), // it lies at the very back
        Effect = new([DepthTest, EnableCap.Blend], Covers: false),
        GlassFront = new([DepthTest, ClipDistance0], HasColor: false, HasOpacity: false),
        Glass = new([DepthTest, ClipDistance0, EnableCap.Blend], Nearness: DepthFunction.Lequal, Covers: false),
        Outlined = new([CullFace], HasColor: false),
        // A line is drawn nearer than its thing, and would hide the marks on that.
        Outline = new([DepthTest, CullFace, EnableCap.Blend], TriangleFace.Front, Covers: false, New: DstAlpha, Old: OneMinusDstAlpha, HasOpacity: false),
        Canvas = new([EnableCap.Blend], Covers: false, New: One),
        CanvasAmid = new([DepthTest, EnableCap.Blend], Covers: false, New: One);
}

/// <summary>What is switched on in one context. The driver only hears what changes.</summary>
internal sealed class Switches(GL gl)
{
    private static readonly EnableCap[] All = [DepthTest, CullFace, EnableCap.Blend, ClipDistance0, PolygonOffsetFill, RasterizerDiscard];

    public Manner Now { get; private set; } = Manner.Sheet with { New = One, Old = Zero }; // so each context begins

    public void Begin(in Manner next)
    {
        var last = Now;
        Now = next;
        foreach (var one in All)
        {
            var isOn = next.On.Contains(one);
            if (isOn == last.On.Contains(one)) continue;
            if (isOn) gl.Enable(one);
            else gl.Disable(one);
        }
        if (next.Hidden != last.Hidden) gl.CullFace(next.Hidden);
        if (next.Nearness != last.Nearness) gl.DepthFunc(next.Nearness);
        if (next.Covers != last.Covers) gl.DepthMask(next.Covers);
        if ((next.New, next.Old) != (last.New, last.Old)) gl.BlendFuncSeparate(next.New, next.Old, One, OneMinusSrcAlpha);
        if ((next.HasColor, next.HasOpacity) != (last.HasColor, last.HasOpacity))
            gl.ColorMask(next.HasColor, next.HasColor, next.HasColor, next.HasOpacity);
    }
}
