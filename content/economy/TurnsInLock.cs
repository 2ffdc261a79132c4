using Content.Scenes;
using Content.Sounds;

namespace Content.Economy;

/// <summary>The barn's key goes into the lock and turns, and the door opens.</summary>
/// <param name="key">The piece.</param>
/// <param name="keyhole">Looks out of the door.</param>
internal sealed class TurnsInLock(Mesh key, SceneObject keyhole) : KeyShow
{
    private const float Size = 1.1f, Deep = 0.5f, HandHeight = 0.9f;
    private const float Nearing = 0.7f, Going = 0.6f, Pause = 0.35f, Turning = 0.7f, Waiting = 0.3f, Looking = 1; // seconds

    protected override IEnumerator<Wait> Show(Action then)
    {
        var isOver = false;
        var side = new Vector3(Rider.Position.X > keyhole.Position.X ? -1 : 1, 1, 1);
        keyhole.Add(CloseUps.KeyInLock.Of());
        Camera.ShowCloseUp(keyhole, CloseUps.KeyInLock.Eye * side, () => !isOver);
        Player.EnableFullBodyLookAt(new DynamicTransform(keyhole)); // his horse turns its side to it
        yield return Wait.Seconds(Nearing);

        var pivot = keyhole.AddChild("Key");
        pivot.AddChild("Blade first", Vector3.UnitZ * Deep, Angles.Turn(-70, 0, 0)).With(new View(key)).LocalScale = new(Size);
        pivot.Position = Rider.Position + Vector3.UnitY * HandHeight;
        yield return pivot.MoveTo(keyhole.Position, Going).With(Ease.InOutSine).UntilEnd();
        yield return Wait.Seconds(Pause);

        pivot.Add(new SceneObject("Click").With(new Heard("key") { Carries = true }));
        yield return pivot.TurnBy(new(0, 0, 90), Turning).With(Ease.InOutBack).UntilEnd();
        yield return Wait.Seconds(Waiting);
        pivot.Destroy();
        Player.AnimatorController.PlayBeamingAnimation();
        yield return World.Find<LockedDoor>()!.Swing().UntilEnd();
        yield return Wait.Seconds(Looking);
        Player.DisableFullBodyLookAt();
        then();
        isOver = true;
    }
}
