using Content.Art;
using Content.Horses;
using Content.Sounds;
using Content.Templates;

namespace Content.Films;

/// <summary>
/// With the last thing that is built there, the camera rises until the ranch is seen from end to end, and rockets burst over its
/// roofs.
/// </summary>
internal sealed class RanchFilm(Kit kit, GameSounds sounds) : Component
{
    private const float Rise = 1, Seconds = 6;
    private const float SkySize = 3; // as often as where it is seen from near by

    private static readonly Vector3 Heart = new(8, 0, 4), FromAbove = new(0, 30, -34);

    private ICameraController _camera = null!;
    private bool _isOver;

    protected override void OnStarted() => Run(Play());

    [Inject]
    private void Construct(ICameraController camera) => _camera = camera;

    private IEnumerator<Wait> Play()
    {
        var heart = Object.AddChild("Heart of the ranch", Heart);
        _camera.ShowCloseUp(heart, FromAbove, () => !_isOver);
        yield return Wait.Seconds(Rise);
        var sky = heart.AddChild("Sky").With(new Heard("whinny"), new Fireworks(kit.Pieces["rocket_burst"], sounds));
        sky.LocalScale = new(SkySize);
        heart.Add(Rejoicing.Over("The whole ranch is awake!", kit.Effects));
        yield return Wait.Seconds(Seconds);
        _isOver = true;
        while (_camera.IsCloseUp) yield return Wait.Frame;
        heart.Destroy();
    }
}
