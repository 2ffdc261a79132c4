namespace Content.Templates;

/// <summary>A goal that is in the picture, but behind a house: an arrow over it would mean the roof. The way there is seen up to some corner.</summary>
internal sealed class BehindHouse
{
    private const float Every = 0.25f; // seconds
    private const float Low = 0.4f, Step = 0.5f, Moved = 0.5f; // metres

    private Vector3 _goal;
    private float _untilLook;

    /// <summary>Nothing for a goal that is seen or out of the picture.</summary>
    public Vector3? Corner { get; private set; }

    public void Look(Camera camera, Vector3 goal, ReadOnlySpan<Vector3> line, float seconds)
    {
        if ((_untilLook -= seconds) > 0 && Vector3.Distance(goal, _goal) < Moved) return;
        _untilLook = Every;
        _goal = goal;
        var eye = camera.Object.Position;
        Corner = IsInPicture(camera, goal) && camera.World.Views.FindHouse(eye, goal + Vector3.UnitY * Low) is { } house ? LastSeen(house, eye, line) : null;
    }

    private static bool IsInPicture(Camera camera, Vector3 spot) => camera.ToView(spot) is { X: > 0 and < 1, Y: > 0 and < 1, Z: > 0 };

    private static Vector3? LastSeen(View house, Vector3 eye, ReadOnlySpan<Vector3> line)
    {
        Vector3? last = null;
        for (var i = 1; i < line.Length; i++)
        {
            var length = Vector3.Distance(line[i - 1], line[i]);
            for (var far = 0f; far < length; far += Step)
            {
                var spot = Vector3.Lerp(line[i - 1], line[i], far / length);
                if (Views.IsBehind(house, eye, spot)) return last;
                last = spot;
            }
        }
        return last;
    }
}
