using Content.Art.People;
using Content.Films;
using Content.Guests;
using Content.Horses;
using Content.Scenes;
using Content.Talkers;

namespace Content.Garden;

/// <summary>Who comes to the party, and what each does there. Spots are measured from the fountain.</summary>
internal sealed class PartyGuests(SceneInMaking scene, SceneObject gathering, SceneObject feast)
{
    private const float Earshot = 1.7f;
    private static readonly Cue Waves = Cues.Waving;
    private static readonly Cue Dances = Cues.Dancing;
    private static readonly Cue Claps = Cues.Applauding;
    private static readonly Cue Strums = Cues.Strumming;
    private static readonly Cue Drums = Cues.Hammering;

    /// <summary>Whoever works here has a free evening.</summary>
    private static readonly Person[] Dancers = [.. Cast.Visitors, Cast.StarHelpers[2], Cast.Helpers[1]];

    private int _dressed;

    public void Invite()
    {
        Neighbours();
        Band();
        Horses();
        SceneObject[] dancers = [.. Dancers.Select(Dancer)];
        gathering.Add(new WaitingRing(dancers, feast));
        feast.Add(new RoundDance(dancers));
    }

    /// <summary>Far enough from the dancers to be in nobody's way when those go round the rider's horse.</summary>
    private void Neighbours()
    {
        var richard = Stand(Cast.Narrator, new(-6.3f, -2.9f), 140, Waves, Claps);
        Bubble.Chat(richard, ["One more dance. Then my bench.", "I told you: it only fell asleep.", "Rose is dancing somewhere, you know."], Earshot);
        var marigold = Stand(Cast.Supervisor, new(4.8f, -5.1f), 200, null, Dances);
        Bubble.Chat(marigold, ["No notes today!", "Not one straight line. Marvellous!", "I counted the dancers. Once."], Earshot);
        var jacob = Stand(Cast.Rival, new(3.4f, -6.9f), 250, null, null); // from the side, or his cake would look like an apron
        jacob.Get<Animator>().SetLayerWeight(PersonMoves.CarryingLayer, 1);
        jacob.AddChild("Cake", new(0, 0.8f, 0.5f)).Add(new View(scene.Kit.Pieces["cake"]));
        Stand(Cast.FilmStar, new(-2.45f, 6.6f), 165, Waves, Dances);
    }

    private void Band()
    {
        foreach (var (person, spot) in ((Person, Vector2)[])[(Cast.StarHelpers[1], new(3, 6.8f)), (Cast.StarHelpers[3], new(4.9f, 5.6f))])
            Stand(person, spot, 200, null, Strums).Get<Animator>().Bone("Chest").AddChild("Guitar").Add(new View(scene.Kit.Pieces["guitar"]));
        var drummer = Stand(Cast.StarHelpers[0], new(4, 6.5f), 205, null, Drums);
        drummer.AddChild("Drum", new(0, 0, 0.6f)).Add(new View(scene.Kit.Pieces["drum"]));
    }

    /// <summary>
    /// Clover has the best place, right at the ring, unless she is ridden or in the foal pen, and a foal is with her. The rider's own horse leaves the ring
    /// to the dancers.
    /// </summary>
    private void Horses()
    {
        var styles = scene.Container.Get<HorseStyles>();
        gathering.Add(new ComesIfFree(Put(styles.Clover, new(-2.3f, -7.5f), 90, GrownStage.Adult), styles.Clover));
        Put(styles.Penny, new(-2.9f, -8.8f), 75, GrownStage.Growing_1);
        gathering.AddChild("Dance floor").Add(new Plot { Size = new(2 * WaitingRing.Radius) });

        SceneObject Put(HorseStyleData look, Vector2 spot, float yaw, GrownStage age) =>
            Spot("Horse", spot, yaw).With(new Obstacle { Shape = Shape.Box(0.6f, 1.7f, 1.4f) }, new Bulk(), new Appears(look, age));
    }

    /// <summary>They wait in a ring, and look toward the one whom they wait for.</summary>
    private SceneObject Dancer(Person person, int number)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * (number + 0.5f) / Dancers.Length);
        return Come(person, new Vector2(sin, cos) * WaitingRing.Radius, 180 + 40 * sin, number % 2 == 0 ? Waves : Claps, Dances);
    }

    private SceneObject Stand(Person person, Vector2 spot, float yaw, Cue? waits, Cue? celebrates) =>
        Come(person, spot, yaw, waits, celebrates).With(new Obstacle { Shape = Shape.Cylinder(0.3f, 1.7f) });

    private SceneObject Come(Person person, Vector2 spot, float yaw, Cue? waits, Cue? celebrates)
    {
        var one = Spot(person.Name, spot, yaw).With(new Reveller(feast, waits, celebrates));
        scene.Kit.People.Template(person.Name).Build(one).Get<FigureView>().Tint = GuestClothes.Tint(_dressed++);
        return one;
    }

    private SceneObject Spot(string name, Vector2 spot, float yaw) => gathering.AddChild(name, new(spot.X, 0, spot.Y), Angles.Turn(0, yaw, 0));

    /// <summary>One of the family cannot be in two places.</summary>
    private sealed class ComesIfFree(SceneObject horse, HorseStyleData look) : Component
    {
        private const float Every = 1; // second

        private IStableService _stable = null!;
        private HorseSaveData? _own; // of the player, who looks like this guest
        private int _known;

        protected override void OnEnabled() => Run(Look());

        [Inject]
        private void Construct(IStableService stable) => _stable = stable;

        private void FindOwn()
        {
            _own = Array.Find(_stable.GetAllHorses(), one => one.Personal is { IsFamily: true } && look.IsLookOf(one));
            _known = _stable.GetHorsesCount();
        }

        private IEnumerator<Wait> Look()
        {
            for (; ; )
            {
                if (_known != _stable.GetHorsesCount()) FindOwn();
                horse.Active = _own is not { Personal.IsAtHome: false };
                yield return Wait.Seconds(Every);
            }
        }
    }

    /// <summary>A horse takes its look only once it is in the world, so it is made when it is first seen.</summary>
    private sealed class Appears(HorseStyleData look, GrownStage age) : Component
    {
        protected override void OnStarted() => Filming.PutHorse(Object.Container, Object, look, default, 0, age);
    }
}
