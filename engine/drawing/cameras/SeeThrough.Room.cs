using System.Numerics;

namespace Engine;

// Where what makes room is gone. The rest of it stays, so that nobody takes a house for a ruin or a tree for a stump.
public sealed partial class SeeThrough
{
    private const float Opening = 0.25f; // seconds until one sees further
    private const float Around = 2.1f, Everywhere = 30; // metres to each side of whom the camera follows, and where it has come close

    private bool _isClose; // to a great moment or a detail, before which nothing is left
    private Vector3 _beyond; // from the target to the furthest that is to be seen behind what makes room

    /// <summary>It opens softly, and moves with him at once.</summary>
    private void MakeRoom(Vector3 target, SceneObject followed, float seconds)
    {
        if (followed.FindAbove<Silhouette>() is { } figure) target = figure.Middle; // a rider's is higher
        var (room, share) = (World.Views.Room, MathF.Min(seconds / Opening, 1));
        var halfWidth = float.Lerp(room.HalfWidth, _isClose ? Everywhere : Around, share);
        World.Views.Room = new(target, target + Vector3.Lerp(room.To - room.From, _beyond, share), halfWidth);
    }

    private Vector3 FindBeyond(Vector3 target)
    {
        var furthest = Vector3.Zero;
        foreach (var view in _hiding)
        {
            if (HidesWork(view)) Take(InHand!.Position);
            if (HidesWay(view)) Take(_way[^1]);
            foreach (var one in _inSight)
                if (Cover.Crosses(view, Object.Position, one)) Take(one.Middle);
        }
        return furthest;

        void Take(Vector3 point)
        {
            if ((point - target).Length() > furthest.Length()) furthest = point - target;
        }
    }
}
