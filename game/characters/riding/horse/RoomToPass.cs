using static Engine.Flattening;

namespace GameCore.Gameplay.AI;

/// <summary>Where the player's horse steps if a guest's horse has to pass right where it stands.</summary>
internal sealed class RoomToPass(SceneObject horse, VelocityBody body)
{
    private const float Air = 0.15f, Elbow = 0.7f; // metres to who comes, and from its spine to others

    private readonly List<Neighbour> _others = new(32);

    /// <summary>Nowhere if it is not in the way, or is shut in.</summary>
    public Vector3? Find(in Approach comer)
    {
        var bulk = horse.Get<Bulk>();
        var aside = new Vector2(comer.Way.Y, -comer.Way.X);
        var off = Vector2.Dot(Flat(horse.Position) - comer.Nose, aside);
        var room = comer.Radius + bulk.Radius + bulk.Reach * MathF.Abs(Vector2.Dot(Flat(horse.Forward), aside)) + Air;
        if (MathF.Abs(off) >= room) return null;
        horse.World.Space.FindNeighbours(horse, 2 * room + bulk.Reach + Elbow, _others);
        var side = off < 0 ? -1 : 1;
        foreach (var metres in (ReadOnlySpan<float>)[side * room - off, -side * room - off])
        {
            var step = aside * metres;
            var spot = horse.Position + new Vector3(step.X, 0, step.Y);
            if (horse.World.Space.Ways.IsStraight(horse.Position, spot) && body.Fits(spot, horse.Forward) && IsFree(Flat(spot), bulk.Reach)) return spot;
        }
        return null;
    }

    private bool IsFree(Vector2 spot, float reach)
    {
        var ahead = Flat(horse.Forward) * reach;
        foreach (var other in _others)
            if (Vector2.Distance(Segments.Nearest(spot - ahead, spot + ahead, other.Spot), other.Spot) < Elbow) return false;
        return true;
    }
}
