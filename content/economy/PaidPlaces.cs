using Content.Art.Effects;
using Content.Art.Pieces;
using Content.Helpers;
using Content.Places;
using Content.Scenes;
using Content.Tables;

namespace Content.Economy;

/// <summary>Everything in a scene that is paid for: the prices on the ground, and the places that pop up behind them.</summary>
internal sealed class PaidPlaces(SceneInMaking scene)
{
    private const float PriceSize = 2, Near = 8; // metres: of the mark, and from where no roof may hide it

    private static readonly HashSet<int> Payments = [.. MissionTable.All.Where(mission => mission.IsPayment).Select(mission => mission.Number)];
    private static readonly int[] Scale = [-8, -5, -3, 0, 2, 4, 7, 9, 12]; // half-tones; any higher would be shrill

    private static readonly PlaceStuffAnimationData Pop = new() { PlaceEffect = EconomyEffects.Placed };

    private readonly Scenery _scenery = scene.Scenery;
    private readonly Dictionary<Mission, SceneObject[]> _rising = []; // what each payment puts up at its place

    private SceneryStage Stage => field ??= scene.Root.Get<SceneryStage>();

    /// <summary>Whether a thing comes or goes with a payment. Such things are not part of the scenery.</summary>
    public static bool Include(Thing thing) =>
        thing is { Piece: not SceneryStage.Person, Mission: null } && (Payments.Contains(thing.During.After) || Payments.Contains(thing.During.Until));

    /// <summary>Hangs them below an object. Its two initialisers are called when the level starts.</summary>
    public void Build(SceneObject root)
    {
        root.Add(new ProgressControllerInitializer());
        root.Add(new BuildersInitializer());
        root.Add(new PriceOpener([.. _scenery.Marks.Where(mark => mark.Kind == MarkKind.Pay).Select(mark => mark.Missions[0])]));
        var ringing = Ringing();
        foreach (var place in _scenery.Marks.Where(mark => mark.Kind == MarkKind.Pay).GroupBy(mark => mark.Place.Name))
        {
            var marks = place.OrderBy(mark => mark.Missions[0].Number).ToArray();
            var one = root.AddChild(place.Key);
            var builder = HelperRow.Find(scene.Level, place.Key) is { } helper
                ? HelperPlaces.Build(one, helper, marks[0], scene)
                : (IPlaceBuilder)Builder(one, marks);
            foreach (var mark in marks)
            {
                var price = root.Add(Area(mark, ringing, builder)).Get<SpendArea>();
                if (builder is PlaceBuilder { SpawnStarsPoint: { } stars } && _rising.TryGetValue(mark.Missions[0], out var rising))
                    Honour(mark.Missions[0], price, one.Add(new RisesInPicture(price, rising, stars)));
            }
        }
    }

    /// <summary>A film celebrates by itself.</summary>
    private void Honour(Mission payment, SpendArea price, RisesInPicture place)
    {
        if (payment.Gives(GiftKind.Film) != null) return;
        var digits = payment.Price.Max(static cost => $"{cost.Amount}".Length);
        place.Object.Add(new Jubilation(price, digits, place, scene.Sounds));
    }

    private PlaceBuilder Builder(SceneObject one, Mark[] marks)
    {
        var payments = marks.Select(mark => mark.Missions[0]).ToArray();
        var numbers = payments.Select(mission => mission.Number).ToArray();
        var spot = marks[0].Place;
        one.LocalPosition = spot.Position;
        var changing = _scenery.Things.Where(thing => Include(thing) && ChangesHere(thing.During));
        (During During, Place? Place, SceneObject Object)[] things = [.. changing.Select(thing => (thing.During, thing.Place, Put(thing, one)))];
        var plot = one.AddChild("Plot", default, Angles.Turn(0, spot.Yaw, 0)).With(new Plot { Size = new(spot.Width, spot.Depth) });
        PlaceBuilder builder = null!;
        return one.Add(builder = new PlaceBuilder
        {
            Announce = coming => Stage.Room.For(coming, isNew: builder.Level == 1),
            UniqueID = RecordKeys.Builder(scene.Level, spot.Name),
            SpawnStarsPoint = one.AddChild("Stars"),
            SpawnVFXPoint = one,
            Upgradables = [.. scene.Places.With(numbers)],
            Placeholders = [plot, .. things.Where(thing => IsThereBefore(thing.During)).Select(thing => thing.Object)],
            Upgrades = [.. payments.Select(Upgrade)],
        });

        bool ChangesHere(During during) => numbers.Contains(during.After) || numbers.Contains(during.Until);

        bool IsThereBefore(During during) => during.After < numbers[0];

        PlaceBuilderUpgrade Upgrade(Mission payment, int index)
        {
            var there = things.Where(thing => !IsThereBefore(thing.During) && thing.During.Include(payment.Number + 1));
            var standing = there.OrderBy(thing => thing.Place != spot); // they pop up one after the other, and he looks here
            SceneObject[] rising = [.. standing.Where(thing => thing.During.After == payment.Number && thing.Place == spot).Select(thing => thing.Object)];
            if (rising.Length > 0) _rising.Add(payment, rising);
            return new()
            {
                Level = index + 1,
                Stars = payment.Stars,
                UpgradeStuffTweens = [.. standing.Select(thing => new UpgradeStuffTween { AnimationData = Pop, Stuffs = [thing.Object] })],
            };
        }
    }

    /// <summary>Below a pivot of its own, which can shrink and grow without changing how large the thing was made.</summary>
    private SceneObject Put(Thing thing, SceneObject place)
    {
        var pivot = place.AddChild(thing.Piece, thing.Position - place.LocalPosition);
        Stage.Stand(thing, pivot).LocalPosition = default;
        return pivot;
    }

    private SceneObject Area(Mark mark, AudioData[] ringing, IPlaceBuilder builder)
    {
        var one = new SceneObject(mark.Missions[0].Name) { LocalPosition = mark.Position, Active = false };
        var paint = one.AddChild("Mark");
        Emblem.Lay(paint, Emblem.Of(scene.Level, mark), PriceSize * 0.55f);
        var area = one.Add(new InteractableArea { InteractionEntityType = InteractionEntityType.Player, Graphics = paint });
        one.Add(new Trigger { Shape = Content.Scenes.Area.Pad(one, PriceSize) }); // for who stands there himself, and not for the nose of his horse
        one.Add(Content.Scenes.Area.SeenOnPad(PriceSize));
        var price = one.Add(new SpendArea
        {
            SpendAreaData = scene.Container.Get<Prices>()[mark.Missions[0]],
            InteractableArea = area,
            ProgressBar = paint.Add(new GroundMark { Sign = GroundSign.Pay, Size = new(PriceSize) }),
            MoveableLabel = PriceTag.Over(one),
            Prelude = KeyTurning(one, mark),
            SpendVFXTemplate = EconomyEffects.Paying,
            AudioData = ringing,
            CompletedAudioData = scene.Sounds.World("place-built"),
            Builders = [builder],
        });
        var lowerEdge = new InSight { Offset = -Vector3.UnitZ * (PriceSize / 2), HalfWidth = PriceSize / 2, Within = Near };
        return one.With(new TooDear(price), new TakesNothingUnasked(price), lowerEdge, scene.Landmark(mark.Place));
    }

    /// <summary>Where the payment opens something with a keyhole.</summary>
    private TurnsInLock? KeyTurning(SceneObject price, Mark mark)
    {
        var opening = _scenery.Things.Where(thing => thing.During.Until == mark.Missions[0].Number);
        if (opening.FirstOrDefault(static thing => PieceArt.Keyholes.ContainsKey(thing.Piece)) is not { } door) return null;
        var keyhole = price.AddChild("Keyhole", door.Position + PieceArt.Keyholes[door.Piece] - mark.Position);
        return price.Add(new TurnsInLock(scene.Kit.Pieces["key"], keyhole));
    }

    private AudioData[] Ringing()
    {
        var coin = scene.Sounds.World("coin-pay");
        // Runs of four, each a step higher: as long as a payment.
        var tune = Enumerable.Range(0, Scale.Length - 3).SelectMany(start => Scale[start..(start + 4)]);
        return [.. tune.Select(halfTones => coin with { Pitch = new(MathF.Pow(2, halfTones / 12f)) })];
    }
}
