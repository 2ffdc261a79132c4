namespace GameCore.Gameplay.Riding;

// Where the rider gets off.
public sealed partial class RidingMoveController
{
    /// <summary>One gets off where there is room, on the side of one's work, beside flowers, and where neither a tree nor the horse hides one.</summary>
    private bool IsRightSideBetter(Vector3? work)
    {
        const float Clearly = 0.2f;
        var left = MountPoint.Position;
        var right = Object.Position * 2 - left;
        if (work is { } goal && Vector3.Distance(left, goal) - Vector3.Distance(right, goal) is var detour && MathF.Abs(detour) > Clearly
            && HasFooting(detour > 0 ? right : left)) return detour > 0;
        if (HasRoom(left) != HasRoom(right)) return HasRoom(right);
        if (CountCovers(left) != CountCovers(right)) return CountCovers(left) > CountCovers(right);
        if (IsInBed(left) != IsInBed(right)) return IsInBed(left);
        return World.Views.Camera is { } camera && Vector3.Dot(Vector3.Normalize(right - left), camera.Object.Forward) < -Clearly;
    }

    /// <summary>From where the camera is, and from where it will be once he stands there.</summary>
    private int CountCovers(Vector3 spot)
    {
        var isHidden = World.Views.Camera is { } camera && World.Views.FindCover(camera.Object.Position, spot + Vector3.UnitY * Views.Breast) != null;
        return (isHidden ? 1 : 0) + (_cameraController.WillShow(spot) ? 0 : 1);
    }

    private bool IsInBed(Vector3 spot) => World.Find<Plot>(plot => plot.IsBed && plot.IsWorking && plot.IsNear(spot, berth: 0)) != null;

    /// <summary>Free ground on the horse's own side of every fence and wall.</summary>
    private bool HasRoom(Vector3 spot) => World.Space.Ways.IsStraight(World.Space.Ways.NearestFree(Object.Position), spot);

    /// <summary>Or half a foot beside it: what he is to clear may reach up to there.</summary>
    private bool HasFooting(Vector3 spot)
    {
        const float Foot = 0.3f; // metres
        return World.Space.Ways.NearestFree(spot) is var free && Vector3.Distance(free, spot) < Foot && HasRoom(free);
    }

    /// <summary>Beside the horse, or in a narrow lane behind or before it.</summary>
    private Vector3 FindFooting(Vector3 beside)
    {
        const float PastItsEnd = 1.5f;
        var ways = World.Space.Ways;
        var along = Object.Forward * PastItsEnd;
        foreach (var spot in (ReadOnlySpan<Vector3>)[beside, Object.Position - along, Object.Position + along])
            if (ways.NearestFree(spot) is var free && HasRoom(free)) return free;
        return ways.NearestFree(Object.Position);
    }

    private bool IsBelow(Vector3 mark)
    {
        const float Flank = 0.7f, Ends = 1.2f; // metres
        return MathF.Abs(Object.ToLocal(mark).X) < Flank && MathF.Abs(Object.ToLocal(mark).Z) < Ends;
    }
}
