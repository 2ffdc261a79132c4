using System.Numerics;

namespace Engine;

/// <summary>What changes over time in the look of a single object.</summary>
public static class ViewMoves
{
    extension(View one)
    {
        /// <summary>A value of its material, for this object alone.</summary>
        public Tween ValueTo(string name, Vector4 value, float seconds) =>
            one.World.Tweens.To(one, one => one.Get(name), (one, now) => one.Set(name, now), value, seconds);

        /// <summary>Takes on the other shapes of its mesh, or gives them up.</summary>
        public Tween ShapesTo(Vector2 shapes, float seconds) => one.World.Tweens.To(one,
            static one => new(one.Shapes, 0, 0), static (one, value) => one.Shapes = new(value.X, value.Y), new(shapes, 0, 0), seconds);
    }
}
