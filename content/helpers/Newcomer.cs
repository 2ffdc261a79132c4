using Content.Art;
using Content.Templates;

namespace Content.Helpers;

/// <summary>One who has just been hired appears beside the rider, and waves before he goes to work.</summary>
internal sealed class Newcomer : Component
{
    private const float Seconds = 1.6f, FacingCamera = 180;

    private bool _hasGreeted;

    /// <summary>The next mission begins behind the cards. Its look at another place has to wait, or nobody would see him come.</summary>
    public static void Expect(AssistantSpawner spawner)
    {
        Newcomer? hired = null;
        spawner.OnAsking += () => spawner.Object.Container.Get<ICameraController>().StayWhile(() => hired is not { _hasGreeted: true });
        spawner.OnPlaced += (_, _) => hired = Polite().Add(new Newcomer());
        spawner.OnPlacedImmediately += (_, _) => Polite();

        SceneObject Polite() => spawner.Object.FindBelow<Walker>()!.Object.With(new StepsAside());
    }

    protected override void OnStarted() => Run(Wave());

    /// <summary>His trade may send him off at once. He only does not set out yet.</summary>
    private IEnumerator<Wait> Wave()
    {
        var walker = Object.Get<Walker>();
        var animator = Object.Get<Animator>();
        var pace = walker.Speed;
        Object.Get<StepsAside>().BeBesideRider();
        Object.Yaw = FacingCamera;
        walker.Speed = 0;
        Object.Container.Get<Studio>().Kit.Effects["stars"].Copy(Object.Container, Object, Vector3.UnitY);
        animator.SetBool(Cues.Waving, true);
        yield return Wait.Seconds(Seconds);
        animator.SetBool(Cues.Waving, false);
        walker.Speed = pace;
        _hasGreeted = true;
    }
}
