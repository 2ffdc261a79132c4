namespace GameCore.Gameplay.AI;

/// <summary>How a horse says hello to the player, who stands on his own feet: it trots up to him, nuzzles him, and takes a step back.</summary>
/// <param name="player">Who is greeted.</param>
/// <param name="ahead">Where it looks as it stands before him.</param>
/// <param name="side">From which both are looked at.</param>
/// <param name="onTouched">Told when its nose reaches him.</param>
public sealed class HorseHello(IPlayer player, Vector3 ahead, Vector3 side, Action onTouched)
{
    /// <summary>Metres between the two as they touch.</summary>
    public const float NoseToCheek = 1.53f;

    private const float StepBack = 0.65f; // metres
    private const float Patience = 3, Turning = 0.25f, Touches = 0.6f, Nuzzling = 1.9f, Backing = 0.6f; // seconds

    private SceneObject Rider => player.MoveController.Transform;

    /// <summary>From where its nose reaches him.</summary>
    public Vector3 Spot => Rider.World.Space.Ways.NearestFree(Rider.Position - ahead * NoseToCheek);

    public IEnumerator<Wait> Say(NavMeshNavigator navigator, RidingHorseAnimatorController animator)
    {
        var horse = navigator.Object;
        var clock = horse.World.Clock;
        Rider.TurnTo(Angles.Look(side * 0.6f - ahead), 2 * Turning); // and his face is seen
        navigator.EnableAgent();
        navigator.MoveTo(Spot, ahead, alignOnStop: false);
        for (var givesUpAt = clock.Time + Patience; navigator.NavMeshAgent.IsOnWay && clock.Time < givesUpAt;)
        {
            animator.SetVelocity(navigator.Velocity / navigator.MaxVelocity);
            yield return Wait.Frame;
        }

        navigator.DisableAgent();
        navigator.LookAt(ahead, Turning);
        animator.SetVelocity(0);
        animator.Nuzzle();
        yield return Wait.Seconds(Touches);
        onTouched();
        yield return Wait.Seconds(Nuzzling);

        yield return horse.MoveTo(horse.Position - ahead * StepBack, Backing).With(Ease.InOutSine).UntilEnd();
    }
}
