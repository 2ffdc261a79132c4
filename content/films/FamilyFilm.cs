using Content.Horses;
using Content.Scenes;
using Content.Sounds;
using Content.Templates;

namespace Content.Films;

/// <summary>
/// The last wish has come true. A foal of each rarity that has grown up here comes out of the stables, and they stand there together beneath rockets.
/// Who was sold does not come.
/// </summary>
internal sealed class FamilyFilm(SceneInMaking scene) : Component
{
    private const float Breath = 0.6f; // seconds: the last of them has only just been greeted
    private const float LiningUp = 3, Standing = 5; // also in seconds
    private const float Apart = 1.8f, Bend = 0.12f; // metres from one to the next, and by which those at the ends stand nearer
    private const float HalfRow = 4.2f; // metres: nobody else is seen there, nor between them and the camera

    private static readonly Vector3 BeforeDoor = new(0, 0, -1.7f), Eye = new(0, 6, -6.6f), Sky = new(0, 0.4f, 4.2f); // so that rockets burst over their heads

    private readonly List<LooseHorse> _family = [];
    private ICameraController _camera = null!;
    private IHorseFactory _horses = null!;
    private IStableService _stable = null!;
    private IPoolService _pool = null!;
    private Spotlight _spotlight = null!;

    protected override void OnStarted() => Run(Play());

    [Inject]
    private void Construct(ICameraController camera, IHorseFactory horses, IStableService stable, IPoolService pool, Spotlight spotlight)
    {
        _camera = camera;
        _horses = horses;
        _stable = stable;
        _pool = pool;
        _spotlight = spotlight;
    }

    private IEnumerator<Wait> Play()
    {
        for (var free = 0f; free < Breath; free = _spotlight.IsElsewhere ? 0 : free + World.Clock.Delta) yield return Wait.Frame;
        var isOver = false;
        var door = scene.Scenery.Marks.Find(static mark => mark.What == nameof(LevelEnum.Stables))!.Position;
        var home = Object.AddChild("Way home", door);
        var yard = Object.AddChild("Yard", door + BeforeDoor);
        var sight = yard.Add(new InSight { HalfWidth = HalfRow, HalfHeight = 0.4f, Offset = CloseUps.Breast, Stage = HalfRow, HasOneSide = true });
        _camera.ShowCloseUp(yard, Eye, () => !isOver);
        HorseSaveData[] family = [.. _stable.GetAllHorses().Where(static horse => horse.Personal is { IsBornHere: true, IsAtHome: true })
            .DistinctBy(static horse => horse.Rarity.Rarity).OrderBy(static horse => horse.Rarity.Rarity)];
        foreach (var (place, horse) in family.Index()) ComeOut(horse, home, yard, place - (family.Length - 1) / 2f);
        sight.Who = [.. _family.Select(static horse => horse.Object)];
        yield return Wait.Seconds(LiningUp);

        yard.AddChild("Sky", Sky).With(new Heard("whinny"), new Heard("mission-done"), new Fireworks(scene.Kit.Pieces["rocket_burst"], scene.Sounds));
        yard.Add(Rejoicing.Over("Foals of every kind! Rose would dance.", scene.Kit.Effects));
        foreach (var horse in _family) horse.VisualController.Root.SetTrigger(Cues.Greet);
        yield return Wait.Seconds(Standing);

        isOver = true;
        foreach (var horse in _family) horse.Leave(home, () => _pool.Despawn(horse));
        yield return yard.ScaleTo(0, 0.3f).With(Ease.InBack).UntilEnd();
        while (_camera.IsCloseUp) yield return Wait.Frame;
        yard.Destroy();
    }

    private void ComeOut(HorseSaveData horse, SceneObject home, SceneObject yard, float aside)
    {
        var stand = yard.AddChild("Stand", new(aside * Apart, 0, -Bend * aside * aside), Angles.Turn(0, 180, 0));
        var start = World.Space.Ways.NearestFree(home.Position + new Vector3(aside, 0, 0));
        var view = (LooseHorse)_horses.CreateHorseActor(Object.Container.Get<HorseTemplates>().Loose, new(Object, start, stand.Rotation), horse);
        view.GoHome(stand);
        _family.Add(view);
    }
}
