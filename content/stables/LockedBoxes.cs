using Content.Horses;
using Content.Sounds;

namespace Content.Stables;

/// <summary>Boxes that are paid for come with locked doors. A key opens them, the horses move in, and the doors close behind them.</summary>
internal sealed class LockedBoxes(PlaceBuilder walls, StableHorseCollectionContainer boxes, SceneObject doors, OpenDoorAnimate opening) : Component
{
    private const float OpenFor = 1.2f, ClosingSeconds = 0.8f;

    private static readonly Vector3 CloseUp = new(0, 5.6f, -8.2f);

    private ICameraController _camera = null!;
    private bool _hasWelcomed;

    protected override void OnStarted()
    {
        if (boxes.IsPlaced) return;
        walls.OnPlaced += (_, _) =>
        {
            Unlock();
            _camera.ShowCloseUp(opening.Object, CloseUp, lasts: () => !_hasWelcomed);
        };
        boxes.OnPlaced += _ => Run(Welcome());
        if (walls.IsPlaced) Unlock(); // the game was closed before the key had turned
    }

    [Inject]
    private void Construct(ICameraController camera) => _camera = camera;

    private void Unlock() => doors.Active = opening.Object.Active = true;

    private IEnumerator<Wait> Welcome()
    {
        foreach (var place in boxes.StablePlaces)
            if (place.IsHorseSeen) HorseEffects.Cheer.Copy(Object.Container, place.Object, Vector3.UnitY).Add(new Heard("whinny"));
        yield return Wait.Seconds(OpenFor);
        _hasWelcomed = true;
        opening.DoorLeft?.TurnLocalTo(Quaternion.Identity, ClosingSeconds).With(Ease.OutBounce);
        opening.DoorRight?.TurnLocalTo(Quaternion.Identity, ClosingSeconds).With(Ease.OutBounce);
        yield return Wait.Seconds(ClosingSeconds / 3);
        doors.AddChild("Latch").Add(new Heard("gate-close"));
    }
}
