/*
 * Ties names of scenery pieces to callbacks that add working components to the scene object of
 * such a piece. Give is the way in: it hands PieceRoles one callback per piece, and most go
 * through AtPlace, which needs a place because its name becomes the key of the saved record. A saw
 * and the plank pile of the same place meet in PlankPile: whichever is furnished first creates the
 * holder, and the other gets the same one from the dictionary. Wood piles and the key are both
 * built by Find, the key with a climb before it.
 */
using Content.Art.Effects;
using Content.Art.Pieces;
using Content.Interface;
using Content.Places;
using Content.Scenes;
using Content.Sounds;
using Content.Tables;
using Content.Talkers;

namespace Content.Economy;

/// <summary>Gives things of the scenery what they can do: saws saw, piles and finds can be picked up. It comes and goes with the thing.</summary>
internal sealed class Furnishings(PieceArt pieces, GameResourcesConfig currencies, GameSounds sounds)
{
    /// <summary>
    /// PlanksInLayer sets both the slots in PlankPile and the width that Planks gives to
    /// Pile.Answer, so the two stay in step.
    /// </summary>
    private const int SecondsForPlank = 2, WoodOnPile = 25, PlanksInLayer = 4;
    private const float PlankWidth = 0.36f;
    private const float WithinReach = 2, FeedSize = 1.7f;
    private const float Glimmer = 0.5f; // volume: a find is heard before it is seen
    private const float PanelHeight = 3.5f; // above his hat when he stands at the saw, and between the buttons

    /// <summary>Who lives here has no business in town. Miss Marigold comes from there.</summary>
    private const InteractionEntityType Visitors = InteractionEntityType.Customer | InteractionEntityType.Horse | InteractionEntityType.Narrator;

    /// <summary>The foot of the ladder, and where the key lies above it.</summary>
    private static readonly Vector3 BeforeTower = new(0, 0, 3.2f), OnTower = new(0, 4.6f, 1.1f);

    /// <summary>
    /// By name of the place. Entries stay after their scene objects are gone, so PlankPile checks
    /// that a pile is alive before handing it out.
    /// </summary>
    private readonly Dictionary<string, IncomeHolder> _plankPiles = [];

    public void Give(PieceRoles roles)
    {
        AtPlace("saw", Saw);
        AtPlace("plank_pile", Planks);
        AtPlace("wood_pile", Wood);
        AtPlace("key", Key);
        AtPlace("tower_key", Sight);
        AtPlace("barn_door", (_, one) => one.Add(new LockedDoor(pieces["barn_door_leaf"], pieces["barn_lintel"], Barn.DoorWidth)));
        AtPlace("barn_sill", (_, one) => new SlidingDoors(sounds) { Leaf = pieces["barn_leaf"], Width = 4.2f }.Hang(one));
        AtPlace("chest", Chest);
        // What the gates have in common. Each "with" makes a changed copy and leaves this one as
        // it is: the farm gate starts open, the town gate is for Visitors, and the stables gate
        // takes these settings unchanged.
        var farmGate = new SwingDoors(sounds) { Leaf = pieces["farm_leaf"], Width = 4.3f, Reach = 4 };
        roles.Give(["farm_gate"], (farmGate with { AreOpenAtFirst = true }).Hang);
        roles.Give(["stables_gate"], one => Unhinge(one, farmGate));
        roles.Give(["town_gate"], one => Unhinge(one, farmGate with { For = Visitors }));

        // Drawn shut, since nobody walks on beyond them: there he is taken to another scene, or has no business.
        void Unhinge(SceneObject one, SwingDoors doors)
        {
            // The mesh without leaves has to replace the shut one, or the hung leaves would swing
            // while drawn ones stayed closed.
            one.Find<View>()!.Mesh = pieces["farm_gate"];
            doors.Hang(one);
        }

        // Records go by the name of the place, so a piece without one is mere scenery.
        void AtPlace(string piece, Action<Place, SceneObject> role) => roles.Give([piece], (thing, one) =>
        {
            if (thing.Place is { } place) role(place, one);
        });
    }

    private void Planks(Place place, SceneObject one)
    {
        // The pile may already exist, made by the saw and filled by it. It has no parent until it
        // is hung below this piece.
        var pile = PlankPile(place).Object;
        one.Add(pile);
        Pile.Answer(pile, PlankWidth * PlanksInLayer);
    }

    /// <summary>
    /// Uses a record key made for wood piles, whereas the key is recorded under the bare name of
    /// its place.
    /// </summary>
    private void Wood(Place place, SceneObject one) =>
        Find(RecordKeys.WoodPile(place.Name), one, CurrencyType.Wood, WoodOnPile, ResourcePlacement.PlacementType.Infinity);

    private void Key(Place place, SceneObject one)
    {
        one.Find<View>()!.Enabled = false; // the find shows it, for as long as it lies there
        // This piece stands at the foot of the ladder, so going back by BeforeTower gives the
        // climb an object at the tower's own origin.
        var climb = one.Add(new ClimbsForKey(one.AddChild("Tower", -BeforeTower)));
        // Moves only the slot: OnTower - BeforeTower is (0, 4.6, -2.1), so the key is seen up on
        // the tower while the area to stop in stays at the foot.
        Find(place.Name, one, CurrencyType.KeyBarn, 1, ResourcePlacement.PlacementType.Single, climb).LocalPosition = OnTower - BeforeTower;
    }

    /// <summary>Holds what the ranch has earned while the player was away from it.</summary>
    private void Chest(Place place, SceneObject one)
    {
        var pile = Pile.Add(one, RecordKeys.Chest(place.Name), CoinSpots.BeforeChest, isOfPlace: true);
        // The path is the name of the enum member, so renaming Ranch there changes it here too.
        one.Add(new RanchIncomeAggregator { IncomeHolder = pile, RanchScenePath = nameof(LevelEnum.Ranch) });
        one.Add(new InSight { Offset = new(0, 0.7f, 0), HalfWidth = 0.4f }); // it stands behind a gate
        one.Add(new ShowsItsGold(pile, one.Find<View>()!, pieces["chest_empty"]));
        one.Add(new Remark(WithinReach, () => pile.IsEmpty ? "Still empty! The ranch sends its coins here while I am away." : null));
    }

    /// <summary>The key glitters on top of the tower before it can be picked up at its foot.</summary>
    private static void Sight(Place place, SceneObject one)
    {
        // The tower piece has its origin at the tower, so OnTower fits without the shift that Key
        // needs. The glitter follows the key by PlacementID, which has to equal the UniqueID given
        // in Key.
        var top = one.AddChild("Glitter", OnTower);
        top.With(new ParticleEmitter(EconomyEffects.Waiting), new PlacementSight { PlacementID = place.Name });
    }

    private void Saw(Place place, SceneObject one)
    {
        var spot = one.AddChild("Feed", new(0, 0, 1.9f));
        // The painted mark and the pad that is stepped on both take FeedSize, so that what he sees
        // is where it works.
        var paint = Area.Mark(spot, default, GroundSign.Drop, Icon.Wood.Sprite, FeedSize);
        var area = spot.Add(new InteractableArea { InteractionEntityType = InteractionEntityType.Player, Graphics = paint });
        spot.Add(Area.Ground(Area.Pad(spot, FeedSize)));
        // Endless for a player who has not come for this pad, so that merely crossing it costs him
        // no wood; zero for one who has.
        area.Hesitation = one => one is Player { Intent: var rider } && !rider.HasComeFor(area) ? float.PositiveInfinity : 0;
        // Made before the machine, which needs its Portion. It looks for the converter above
        // itself only when it starts, so the converter has to be on the saw by then.
        var feeding = spot.Add(new FeedsSaw(place.Name, spot.Add(new StaysForIt(area))));

        var output = one.AddChild("Out", new(1.5f, 1.1f, 0));
        var dust = one.AddChild("Dust", new(0, 1.1f, 0));
        var panel = MachinePanel.Over(one, PanelHeight);
        // Missions name a converter by this UniqueID, and FeedsSaw compares the same place name
        // with theirs. If the two differed, a mission's wood would be kept for another saw.
        var machine = one.Add(new ResourceConverter
        {
            UniqueID = place.Name,
            ConvertRateSeconds = SecondsForPlank,
            ResourceConverterData = new(currencies.GetResourceData(CurrencyType.Wood)!, currencies.GetResourceData(CurrencyType.Plank)!),
            InteractableArea = area,
            PlankSpawnPoint = output,
            PlankParticle = new("Sawn", burst =>
            {
                EconomyEffects.Sawn.Build(burst);
                // Belongs to the template of the burst, so the sound comes along with the
                // particles.
                burst.Add(new Heard("plank"));
            }),
            IncomeHolder = PlankPile(place),
            Portion = feeding.Portion,
            ResourceConverterWUI = panel,
            Tool = one.Add(new SawConverterTool
            {
                Input = Moving(one, "wood"),
                Output = Moving(one, "plank"),
                ProcessVFX = dust.Add(new ParticleEmitter(EconomyEffects.Sawdust)),
            }),
            SpawnWoodAudioData = sounds.World("item-up", 0.6f),
            AddWoodAudioData = sounds.World("wood"),
            ConvertWoodLoopAudioData = sounds.World("saw", loop: true),
        });
        one.Add(new SoonSawn(machine, panel.News));
        one.Add(new Yield(machine, Icon.Plank));
        spot.Add(new Remark(1, Answer) { IsTried = true });
        one.Add(new ResourceConverterSkipButton
        {
            Converter = machine,
            InteractableArea = area,
            InfoFormat = $"{{0}} {Icon.Plank.Inline}",
            Buttons = [(SkipButtons.Video, ButtonSpot(one, 2.6f)), (SkipButtons.Gems, ButtonSpot(one, -2.6f))],
        });

        // The order matters. If another saw still lacks 30 logs and he has 20, he keeps them all
        // and says so. With 40 there are 10 to spare, so he gives no answer, nor does he while the
        // machine has work left. Only without wood and with the saw at rest do the planks in the
        // holder decide between the last two lines.
        string? Answer()
        {
            var wood = (long)(double)one.Container.Get<IGameResourcesService>().GetCount(CurrencyType.Wood);
            if (feeding.KeepsAll(wood)) return "I keep my logs: another saw needs them.";
            if (machine.Remaining > 0 || wood > 0) return null;
            return machine.IncomeHolder.IsEmpty ? "I need logs for this." : "All sawn! My planks are ready.";
        }
    }

    private static SceneObject ButtonSpot(SceneObject saw, float aside) => saw.AddChild("Button", new(aside, 2, 0));

    /// <summary>
    /// Starts switched off, as there is nothing on the saw until the tool has something to move.
    /// </summary>
    private SceneObject Moving(SceneObject saw, string piece) =>
        saw.AddChild(piece, new(0, 1, 0.1f), Angles.Turn(0, 90, 0)).Off().With(new View(pieces[piece]));

    /// <summary>One for each saw.</summary>
    private IncomeHolder PlankPile(Place place)
    {
        const int Layers = 3;
        const float Thickness = 0.17f, Left = 0.54f;
        if (_plankPiles.TryGetValue(place.Name, out var pile) && pile.IsAlive()) return pile;
        var one = new SceneObject("Planks");
        // Fills layer by layer from the left. Slot 5 is the second of the second layer: 5 % 4 = 1
        // gives x = 0.36 - 0.54 = -0.18, and the whole-number division 5 / 4 = 1 gives a height of
        // 0.17. Left is one and a half widths, which centres the four planks.
        for (var i = 0; i < Layers * PlanksInLayer; i++)
            one.AddChild("Slot", new(i % PlanksInLayer * PlankWidth - Left, i / PlanksInLayer * Thickness, 0)).Add(new IncomeSlot());
        var planks = new IncomeHolder { UniqueID = RecordKeys.Planks(place.Name), InteractionEntityType = InteractionEntityType.Player };
        return _plankPiles[place.Name] = one.Add(planks);
    }

    /// <summary>Gives the slot in which it lies.</summary>
    private SceneObject Find(string id, SceneObject one, CurrencyType currency, int amount, ResourcePlacement.PlacementType type, IPrelude? prelude = null)
    {
        var find = one.AddChild("Find");
        // A height for things lying on a pile or near the ground; Key overwrites it with a spot on
        // the tower.
        var slot = find.AddChild("Slot", new(0, type == ResourcePlacement.PlacementType.Infinity ? 0.8f : 0.3f, 0));
        find.Add(new Trigger { Shape = Shape.Cylinder(1.7f, 2) });
        // Without a prelude, riding through is enough to pick it up. With one he has to stop, so
        // that passing by does not send him up the ladder.
        var area = find.Add(new InteractableArea
        {
            InteractionEntityType = InteractionEntityType.Player,
            InteractionType = prelude == null ? InteractionType.InteractWhenTriggered : InteractionType.InteractWhenStopped,
        });
        find.Add(new ResourcePlacement
        {
            UniqueID = id,
            Type = type,
            Resource = currencies.GetResourceData(currency)!,
            ResourceAmount = amount,
            ResourceSlot = slot,
            InteractableArea = area,
            Prelude = prelude,
            PlacementLoopAudioData = sounds.World("find", Glimmer, loop: true),
            InteractableVFX = find.Add(new ParticleEmitter(EconomyEffects.Waiting)),
        });
        return slot;
    }
}
