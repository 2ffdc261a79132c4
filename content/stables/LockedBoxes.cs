using Content.Horses;
using Content.Scenes;
using Content.Sounds;

namespace Content.Stables;

/// <summary>
/// Boxes that are paid for come with locked doors. A key opens them, the horses move in, also the one that is ridden, and the doors close
/// behind them.
/// </summary>
/// <param name="walls">What the price builds.</param>
/// <param name="boxes">For whom.</param>
/// <param name="doors">In the middle of the boxes.</param>
/// <param name="doorX">From there to where one walks through.</param>
/// <param name="opening">Turns the key.</param>
internal sealed class LockedBoxes(PlaceBuilder walls, StableHorseCollectionContainer boxes, SceneObject doors, float doorX, OpenDoorAnimate opening) : Component
{
    private const float OpenFor = 1.2f, OneAfterTheOther = 0.9f, ClosingSeconds = 0.8f;

    private ICameraController _camera = null!;
    private StablePlace[] _lived = [];
    private bool _hasWelcomed;

    protected override void OnStarted()
    {
        if (boxes.IsPlaced) return;
        walls.OnPlaced += (_, _) =>
        {
            Unlock();
            _camera.ShowCloseUp(opening.Object, CloseUps.NewBoxes.Eye, lasts: () => !_hasWelcomed);
        };
        boxes.OnPlaced += _ => Run(Welcome());
        if (walls.IsPlaced) Unlock(); // the game was closed before the key had turned
    }

    [Inject]
    private void Construct(ICameraController camera) => _camera = camera;

    private void Unlock()
    {
        _lived = [.. boxes.StablePlaces.Where(static place => place.IsHorseSeen)];
        doors.Active = opening.Object.Active = true;
    }

    private IEnumerator<Wait> Welcome()
    {
        foreach (var place in boxes.StablePlaces.Except(_lived)) place.SpawnPoint.LocalScale = default; // whoever gets it walks in first
        yield return Wait.Frame; // until the boxes have been given out
        foreach (var place in _lived) Cheer(place);
        List<Routine> coming = [];
        foreach (var place in boxes.StablePlaces.Except(_lived))
        {
            place.LetIn();
            if (place.IsHorseSeen) coming.Add(MovingIn.Begin(place, doors, doorX, after: coming.Count * OneAfterTheOther));
            else place.SpawnPoint.LocalScale = Vector3.One;
        }
        foreach (var one in coming) yield return Wait.UntilEnd(one);
        foreach (var place in boxes.StablePlaces.Except(_lived)) Cheer(place);
        yield return Wait.Seconds(OpenFor);
        _hasWelcomed = true;
        opening.DoorLeft?.TurnLocalTo(Quaternion.Identity, ClosingSeconds).With(Ease.OutBounce);
        opening.DoorRight?.TurnLocalTo(Quaternion.Identity, ClosingSeconds).With(Ease.OutBounce);
        yield return Wait.Seconds(ClosingSeconds / 3);
        doors.AddChild("Latch").Add(new Heard("gate-close"));
    }

    private void Cheer(StablePlace place)
    {
        if (place.IsHorseSeen) HorseEffects.Cheer.Copy(Object.Container, place.Object, Vector3.UnitY).Add(new Heard("whinny"));
    }
}
