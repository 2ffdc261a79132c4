using System.Numerics;
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>Grass or flowers. The card has only those in view, and gets others when more of the land comes into sight.</summary>
internal sealed unsafe class PlantBed(Graphics graphics, Growth growth, Model plant)
{
    private const uint PlantAttribute = 5; // as in ground.glsl
    private const float Width = 4; // metres of a piece of a strip, which is seen as a whole
    private const float Uneven = 2.5f; // metres by which the land and its plants rise

    private readonly GL _gl = graphics.Gl;
    private readonly Handle _buffer =
        new(graphics, graphics.Buffer<Vector4>(BufferTargetARB.ArrayBuffer, [], BufferUsageARB.DynamicDraw), Graphics.DeleteBuffer);
    private readonly (int Left, int Right)[] _seen = new (int, int)[growth.Strips.Length - 1]; // pieces of each strip
    private Vector4[] _inView = new Vector4[1024];
    private int _count, _every;

    /// <param name="low">The corners of what is in view, as far as it is flat.</param>
    /// <param name="every">Which of them grow: all, every second one, and so on.</param>
    public void Draw(BatchPainter painter, in Shader shader, in Frustum sides, Vector2 low, Vector2 high, int every)
    {
        if (Look(sides, low, high) || every != _every) Send(_every = every);
        if (_count == 0) return;
        painter.Bind(plant.Source);
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer.Id);
        for (int done = 0, next; done < _count; done += next)
        {
            next = painter.Take(_count - done, (int)plant.Whole.Count / 3);
            painter.Use(shader);
            graphics.Attribute(PlantAttribute, 4, VertexAttribPointerType.Float, false, sizeof(Vector4), done * sizeof(Vector4), divisor: 1);
            _gl.DrawElementsInstanced(PrimitiveType.Triangles, plant.Whole.Count, DrawElementsType.UnsignedShort, null, (uint)next);
            painter.DrawCalls++;
        }
    }

    /// <summary>True if other pieces are in view than before.</summary>
    private bool Look(in Frustum sides, Vector2 low, Vector2 high)
    {
        int left = (int)MathF.Floor(low.X / Width), right = (int)MathF.Floor(high.X / Width);
        var reach = new Vector2(Width, growth.Depth).Length() / 2 + Uneven;
        var isChanged = false;
        for (var strip = 0; strip < _seen.Length; strip++)
        {
            var start = growth.Start + strip * growth.Depth;
            var seen = (Left: 0, Right: -1);
            for (var piece = left; piece <= right && start < high.Y && start + growth.Depth > low.Y; piece++)
                if (sides.Sees(new((piece + 0.5f) * Width, 0, start + growth.Depth / 2), reach)) seen = (seen.Right < seen.Left ? piece : seen.Left, piece);
            isChanged |= seen != _seen[strip];
            _seen[strip] = seen;
        }
        return isChanged;
    }

    private void Send(int every)
    {
        _count = 0;
        for (var strip = 0; strip < _seen.Length; strip++)
        {
            var (left, right) = _seen[strip];
            if (right < left) continue;
            for (var i = FirstBeyond(strip, left * Width); i < growth.Strips[strip + 1] && growth.Plants[i].X < (right + 1) * Width; i++)
            {
                if (i % every != 0) continue; // the same ones, however the camera moves
                if (_count == _inView.Length) Array.Resize(ref _inView, _count * 2);
                _inView[_count++] = growth.Plants[i];
            }
        }
        _gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer.Id);
        _gl.BufferData<Vector4>(BufferTargetARB.ArrayBuffer, _inView.AsSpan(0, _count), BufferUsageARB.DynamicDraw);
    }

    private int FirstBeyond(int strip, float x)
    {
        int low = growth.Strips[strip], high = growth.Strips[strip + 1];
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (growth.Plants[middle].X < x) low = middle + 1;
            else high = middle;
        }
        return low;
    }
}
