using Content.Art;
using Content.Scenes;
using Content.Sounds;

namespace Content.Horses;

/// <summary>The camera comes close to where a horse is, or is about to be, and stays until the horse has been cheered.</summary>
internal sealed class HorseCloseUp : Component
{
    public const float Approach = 0.9f;

    private const float Lasts = 2.6f;
    private ICameraController _camera = null!;
    private CloseUp _shot = null!;
    private bool _isOver;

    /// <param name="parent">What the moment hangs below.</param>
    /// <param name="horse">That is seen.</param>
    /// <param name="hooves">Where it stands, or will.</param>
    /// <param name="shot">How it is looked at, and what is said.</param>
    public static HorseCloseUp Begin(SceneObject parent, SceneObject horse, Vector3 hooves, CloseUp shot)
    {
        var moment = parent.AddChild("Close-up");
        moment.Place(hooves + CloseUps.Breast - shot.Offset, Quaternion.Identity);
        moment.Add(shot.Of(horse));
        var closeUp = moment.Add(new HorseCloseUp { _camera = parent.Container.Get<ICameraController>(), _shot = shot });
        closeUp._camera.ShowCloseUp(moment, shot.Eye, () => !closeUp._isOver);
        return closeUp;
    }

    public void Cheer() => Run(End());

    private IEnumerator<Wait> End()
    {
        Object.Add(Rejoicing.Over(_shot.Words, Object.Container.Get<Studio>().Kit.Effects, _shot.WordsDown).With(new Heard("whinny")));
        yield return Wait.Seconds(Lasts);
        _isOver = true;
        yield return Object.ScaleTo(0, 0.3f).With(Ease.InBack).UntilEnd();
        while (_camera.IsCloseUp) yield return Wait.Frame;
        Object.Destroy();
    }
}
