using Content.Art;
using Content.Sounds;

namespace Content.Horses;

/// <summary>The camera comes close to where a horse is, or is about to be, and stays until the horse has been cheered.</summary>
internal sealed class HorseCloseUp : Component
{
    public const float Approach = 0.9f;

    private const float Lasts = 2.6f;
    private const float HalfWidth = 0.8f; // metres, of a horse that looks this way

    private static readonly Vector3 Breast = new(0, 1.3f, 0), Below = new(0, -1.1f, -1.2f);

    private ICameraController _camera = null!;
    private bool _isOver;

    /// <param name="offset">From the horse to the camera, in the axes of the world.</param>
    public static HorseCloseUp Begin(SceneObject parent, Vector3 hooves, Vector3 offset)
    {
        var moment = parent.AddChild("Close-up");
        moment.Place(hooves + Breast, Quaternion.Identity);
        moment.Add(new InSight { HalfWidth = HalfWidth });
        var closeUp = moment.Add(new HorseCloseUp { _camera = parent.Container.Get<ICameraController>() });
        closeUp._camera.ShowCloseUp(moment, offset, () => !closeUp._isOver);
        return closeUp;
    }

    /// <param name="wordsAt">From the horse's breast; below it unless something is in the way there.</param>
    public void Cheer(string words, Vector3? wordsAt = null) => Run(End(words, wordsAt ?? Below));

    private IEnumerator<Wait> End(string words, Vector3 wordsAt)
    {
        Object.Add(Rejoicing.Over(words, wordsAt, Object.Container.Get<Studio>().Kit.Effects).With(new Heard("whinny")));
        yield return Wait.Seconds(Lasts);
        _isOver = true;
        yield return Object.ScaleTo(0, 0.3f).With(Ease.InBack).UntilEnd();
        while (_camera.IsCloseUp) yield return Wait.Frame;
        Object.Destroy();
    }
}
