/*
 * Draws the plants of one growth that are in view, in two steps on the card. Look gathers the
 * visible ones as stretches of numbers, and Sow runs a point for each through the sowing shader,
 * which leaves four vectors per plant in the _sown buffer. Draw then reads these as instance
 * attributes for the plant's mesh. Look and Sow must be given the same step, as the stretches
 * count in steps and not in single plants.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>
/// Grass or flowers. In each picture those in view are first sown: most of what one is like depends on its spot alone, and need not be found out
/// anew for each of its many corners.
/// </summary>
internal sealed unsafe class PlantBed(Graphics graphics, Growth growth, Model plant)
{
    private const uint Spot = 1, FirstSown = 3, Sown = 4; // attributes, as in ground.glsl
    private static readonly int Size = (int)Sown * sizeof(Vector4);
    private static readonly Instance Here = new(Matrix4x4.Identity, default);

    private readonly GL _gl = graphics.Gl;
    private readonly Handle _spots = new(graphics, graphics.Buffer<Vector4>(BufferTargetARB.ArrayBuffer, growth.Plants), Graphics.DeleteBuffer);
    private readonly Handle _sown = new(graphics, graphics.Buffer<Vector4>(BufferTargetARB.ArrayBuffer, [], BufferUsageARB.StreamCopy), Graphics.DeleteBuffer);
    private int[] _firsts = new int[64]; // of each stretch in view
    private uint[] _counts = new uint[64];
    private int _stretches, _room;

    /// <param name="every">Which of them grow: all, every second one, and so on.</param>
    public void Draw(BatchPainter painter, SolidShaders shaders, in Frustum sides, int every)
    {
        var count = Look(sides, every);
        if (count == 0) return;
        painter.Bind(plant.Source);
        painter.Use(shaders.Sowing);
        using (graphics.Turn.Take()) Sow(painter, count, every);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _sown.Id);
        for (int done = 0, next; done < count; done += next)
        {
            // The painter settles how many go into this call. The attributes then start done *
            // Size bytes into the sown plants, so that each call goes on where the last one ended.
            next = painter.Take(count - done, (int)plant.Whole.Count / 3);
            painter.Use(shaders.Grass);
            for (var i = 0; i < Sown; i++)
                graphics.Attribute(FirstSown + (uint)i, 4, VertexAttribPointerType.Float, false, Size, done * Size + i * sizeof(Vector4), divisor: 1);
            _gl.DrawElementsInstanced(PrimitiveType.Triangles, plant.Whole.Count, DrawElementsType.UnsignedShort, null, (uint)next);
            painter.DrawCalls++;
        }
    }

    /// <summary>How many are in view.</summary>
    private int Look(in Frustum sides, int every)
    {
        var (count, end) = (0, -1);
        _stretches = 0;
        foreach (var (from, to, middle, half) in growth.Patches)
        {
            if (!sides.Sees(middle, half.Length()) || !sides.Sees(Here, middle, half, 0)) continue;
            // With every at 3, a patch from 10 to 20 gives 4 to 7, which are plants 12, 15 and 18.
            var (first, next) = ((from + every - 1) / every, (to + every - 1) / every); // the same ones, however the camera moves
            // A patch that goes on where the last visible one ended lengthens its stretch. The -1
            // at the start matches no patch, so there is a stretch before its count is added to.
            if (first != end) Begin(first);
            _counts[_stretches - 1] += (uint)(next - first);
            count += next - first;
            end = next;
        }
        return count;
    }

    private void Begin(int first)
    {
        if (_stretches == _firsts.Length)
        {
            Array.Resize(ref _firsts, _stretches * 2);
            Array.Resize(ref _counts, _stretches * 2);
        }
        (_firsts[_stretches], _counts[_stretches]) = (first, 0);
        _stretches++;
    }

    private void Sow(BatchPainter painter, int count, int every)
    {
        // These may still point into _sown from an earlier picture, and it must not be read while
        // it is being written.
        for (var i = 0u; i < Sown; i++) _gl.DisableVertexAttribArray(FirstSown + i);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _spots.Id);
        graphics.Attribute(Spot, 4, VertexAttribPointerType.Float, false, every * sizeof(Vector4), 0);
        _gl.BindBufferBase(BufferTargetARB.TransformFeedbackBuffer, 0, _sown.Id);
        // The old content may go, as all in view are sown anew. 1000 plants make room for 1500.
        if (count > _room) _gl.BufferData(BufferTargetARB.TransformFeedbackBuffer, (nuint)((_room = count * 3 / 2) * Size), null, BufferUsageARB.StreamCopy);
        painter.Switches.Begin(Manner.Unseen);
        _gl.BeginTransformFeedback(PrimitiveType.Points);
        _gl.MultiDrawArrays(PrimitiveType.Points, _firsts, _counts, (uint)_stretches);
        _gl.EndTransformFeedback();
        painter.Switches.Begin(Manner.Flat);
    }
}
