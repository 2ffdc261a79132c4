namespace GameCore.Gameplay.AI;

/// <summary>For guests on horseback.</summary>
public sealed class UnseenRides() : UnseenTravel(homeMargin: 0.35f)
{
    private const float ShortestRide = 7, Length = 2.6f; // metres
    private const float Margin = 0.2f; // of the picture, with room for horse and rider

    private readonly List<Neighbour> _others = new(128);

    protected override bool IsGoingHome(IActor actor) => actor is HorseActor { IsGoingHome: true };

    /// <summary>Goes back from its spot in the queue, to the first place on the road that is free and out of sight.</summary>
    protected override void BringNear(IActor actor)
    {
        if (actor is not HorseActor horse) return;
        horse.FrameStep(0); // it chooses its road
        if (horse.SplineNavigator.Follower is not { Spline: { } road } follower || horse.Destination == null) return;
        var distance = follower.To * road.Length - ShortestRide;
        World.Space.FindNeighbours(horse.Object, road.Length, _others);
        while (distance > 0 && (IsSeen(road.At(distance), Margin) || IsTaken(road.At(distance)))) distance -= Stride;
        if (distance > 0) follower.Move(distance); // what it has passed has happened to it
        horse.Object.Find<HorseHeading>()?.Align();
    }

    private bool IsTaken(Vector3 spot)
    {
        foreach (var other in _others)
            if (other.IsBulky && Vector3.Distance(other.Object.Position, spot) < Length) return true;
        return false;
    }
}
