using Content.Scenes;

namespace Content.Economy;

/// <summary>The key of the barn lies on top of the watchtower. The rider climbs the ladder, takes it and slides down again.</summary>
/// <param name="tower">Its ladder leans against its front.</param>
internal sealed class ClimbsForKey(SceneObject tower) : KeyShow
{
    private const float Stepping = 0.4f, Climbing = 2.2f, Taking = 1.1f, Sliding = 0.8f; // seconds

    /// <summary>Close to the ladder, which leans against the tower, so that her hands are on its rungs from whatever side one looks.</summary>
    private static readonly Vector3 Rung = new(0, 0.3f, 2.13f), Top = new(0, 3.1f, 1.64f);

    protected override IEnumerator<Wait> Show(Action then)
    {
        var isOver = false;
        var foot = tower.ToWorld(CloseUps.BeforeLadder);
        yield return Wait.UntilEnd(World.Find<BackInSaddle>()!.LetRiderOff(() => !isOver)); // nobody climbs a ladder on horseback
        var eye = Stage.AddChild("Eye", foot + CloseUps.Breast);
        eye.Add(CloseUps.Tower.Of([Rider, .. World.All<RidingHorseActor>().Select(static horse => horse.Object)]));
        Camera.ShowCloseUp(eye, CloseUps.Tower.Eye, () => !isOver);
        Player.MoveController.IsEnabled = false; // the ground does not hold him now
        Rider.TurnTo(Angles.Look(-tower.Forward), Stepping);
        yield return Rider.MoveTo(foot, Stepping).UntilEnd();
        yield return Rider.MoveTo(tower.ToWorld(Rung), Stepping / 2).UntilEnd();

        var figure = Rider.Get<Animator>();
        figure.SetBool(Cues.Pumping, true);
        var top = tower.ToWorld(Top);
        eye.MoveTo(top + Vector3.UnitY, Climbing).With(Ease.InOutSine);
        yield return Rider.MoveTo(top, Climbing).With(Ease.Linear).UntilEnd();
        figure.SetBool(Cues.Pumping, false);

        then();
        Player.AnimatorController.PlayBeamingAnimation();
        yield return Wait.Seconds(Taking);

        eye.MoveTo(foot + Vector3.UnitY, Sliding).With(Ease.InOutSine);
        yield return Rider.MoveTo(tower.ToWorld(Rung), Sliding).With(Ease.InQuad).UntilEnd();
        yield return Rider.MoveTo(foot, Stepping / 2).UntilEnd();
        isOver = true;
        Player.MoveController.IsEnabled = true;
        while (Camera.IsCloseUp) yield return Wait.Frame;
        eye.Destroy();
    }
}
