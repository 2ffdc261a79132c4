namespace GameCore.Gameplay.AI;

/// <summary>For guests on horseback.</summary>
public sealed class UnseenRides() : UnseenTravel(homeMargin: 0.35f)
{
    private const float ShortestRide = 7; // metres
    private const float Margin = 0.2f; // of the picture, with room for horse and rider

    protected override bool IsGoingHome(IActor actor) => actor is HorseActor { IsGoingHome: true };

    /// <summary>Goes back from its spot in the queue, to the first place on the road that is out of sight. What it has passed has happened to it.</summary>
    protected override void BringNear(IActor actor)
    {
        if (actor is not HorseActor horse) return;
        horse.FrameStep(0); // it chooses its road
        if (horse.SplineNavigator.Follower is not { Spline: { } road } follower || horse.Destination == null) return;
        var distance = follower.To * road.Length - ShortestRide;
        while (distance > 0 && World.Views.IsSeen(road.At(distance), Margin)) distance -= Stride;
        if (distance > 0) follower.Move(distance);
        horse.Object.Find<HorseHeading>()?.Align();
    }
}
