namespace GameCore.Gameplay.AI;

/// <summary>How a horse says hello: it trots up to the player, nuzzles him, or his horse if he sits on one, and takes a step back.</summary>
internal static class HorseHello
{
    private const float NoseToCheek = 1.53f, NoseToNose = 2.75f, StepBack = 0.65f; // metres
    private const float Patience = 3, Turning = 0.25f, Touches = 0.6f, Nuzzling = 1.9f, Backing = 0.6f; // seconds

    /// <param name="navigator">Of the horse.</param>
    /// <param name="animator">Of the horse.</param>
    /// <param name="player">Who is greeted.</param>
    /// <param name="onTouched">Told when its nose reaches him.</param>
    public static IEnumerator<Wait> Say(NavMeshNavigator navigator, RidingHorseAnimatorController animator, IPlayer player, Action onTouched)
    {
        var horse = navigator.Object;
        var rider = player.CurrentMoveController.Transform;
        var clock = horse.World.Clock;
        var ahead = Ahead(horse, rider);
        rider.TurnTo(Angles.Look(-ahead - Vector3.UnitZ * 0.6f), 2 * Turning); // and his face is seen
        navigator.EnableAgent();
        navigator.MoveTo(SpotBeside(player, horse), ahead, alignOnStop: false);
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

    /// <summary>From where its nose reaches him.</summary>
    public static Vector3 SpotBeside(IPlayer player, SceneObject horse)
    {
        var rider = player.CurrentMoveController.Transform;
        var apart = rider == player.MoveController.Transform ? NoseToCheek : NoseToNose;
        return horse.World.Space.Ways.NearestFree(rider.Position - Ahead(horse, rider) * apart);
    }

    /// <summary>Both are seen from the side.</summary>
    private static Vector3 Ahead(SceneObject horse, SceneObject rider) => rider.Position.X >= horse.Position.X ? Vector3.UnitX : -Vector3.UnitX;
}
