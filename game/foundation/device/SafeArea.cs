/// <summary>The part of the picture that nothing covers. That is all of it, except on a whole screen with a notch.</summary>
internal static class SafeArea
{
    /// <summary>What is covered of the canvas on which an object lies, in its units: left, top, right, bottom.</summary>
    public static Vector4 MarginsAround(SceneObject one)
    {
        var input = one.World.Input;
        var free = input.Uncovered;
        var size = input.Size / one.FindAbove<Canvas>()!.Scale;
        var shares = new Vector4(free.X, free.Y, 1 - free.Right, 1 - free.Bottom);
        return Vector4.Max(shares, Vector4.Zero) * new Vector4(size.X, size.Y, size.X, size.Y);
    }
}
