/*
 * Gives named scenery pieces their animals, effects and sounds, and the components that mark ways,
 * rooms and beds. Give hands PieceRoles a callback or an effect for each list of piece names.
 * Homes of animals go through Settle, which takes one of the four manners as a factory for
 * Roaming; the other private methods read sizes from the piece art. No state is kept here between
 * calls.
 */
using Content.Art.Effects;
using Content.Art.Pieces;
using Content.Sounds;

namespace Content.Scenes;

/// <summary>Who lives on the ranch and in the forest besides the horses, and what smokes, drips and tinkles there. It comes and goes with its piece.</summary>
internal sealed class CountryLife(PieceArt pieces, GameSounds sounds)
{
    private const float Size = 1.25f; // larger than life, or they would be specks

    public void Give(PieceRoles roles)
    {
        roles.Give(["grain"], one => Settle(one, Fowl, "cluck", "hen", "chick", "brown_hen", "chick", "chick"));
        // The family settles on a child two metres from the house, so voice, plot and roaming all
        // centre there and not on the house.
        roles.Give(["duck_house"], one => Settle(one.AddChild("Water", new(0, 0, 2)), Waterfowl, "quack", "duck", "duckling", "drake", "duckling"));
        roles.Give(["burrow"], one => Settle(one, Rodent, "step-grass", "rabbit", "white_rabbit"));
        roles.Give(["frog_stone"], one => Settle(one, Amphibian, "frog", "frog", "little_frog", "frog", "little_frog"));
        roles.Give(["wind_pump"], TurnSails);
        roles.Give(["bridge"], static one => one.Add(new Thoroughfare()));
        roles.Give([Terraces.Stairs, .. PieceArt.Gates], LeadThrough);
        // Stairs are listed here as well as above, since they need both Gateway and Underfoot.
        roles.Give([Terraces.Stairs, .. PieceArt.Bridges], static one => one.Add(new Underfoot()));
        roles.Give([.. PieceArt.Plants, "flower_bed", "stump", "vegetables", "picnic", "picnic_rug"], KeepHorseOff);
        roles.Give(["barn"], (thing, one) => one.Add(new Plot { Size = pieces.Spread(thing.Piece), IsRoom = true }));
        roles.Show(["beehives"], GardenAir.Bees, new(0, 1, 0.4f));
        roles.Show(["scarecrow", "picnic", "laundry"], GardenAir.Butterflies, new(0, 1.2f, 0));
        roles.Steam(["cottage"], GardenAir.Smoke, new(1.7f, 5.7f, -0.8f));
        roles.Show(["camp_fire"], GardenAir.Embers, new(0, 0.5f, 0));
        roles.Show(["leaky_tap"], WaterEffects.Dripping, new(0, 0.85f, 0.3f));
        roles.Give(["leaky_tap"], one => one.Add(sounds.Murmur("dripping", 0.8f)));
        roles.Give(["toilet_3"], one => one.Add(sounds.Murmur("music-box", 0.7f)));
    }

    private void KeepHorseOff(Thing flowers, SceneObject one) => one.Add(new Plot { Size = pieces.Spread(flowers.Piece), IsBed = true });

    private void LeadThrough(Thing gate, SceneObject one)
    {
        const float Post = 0.5f, BesidePier = 2.7f; // metres: piers stand alone, on either side of a gap
        var spread = pieces.Spread(gate.Piece) * gate.Scale;
        // Half the longer side, whichever axis it lies on, less the post: 4 by 0.6 metres at scale
        // 1 gives 1.5. A longer side of one metre or less would leave no opening.
        var reach = gate.Piece == "gate_pier" ? BesidePier : MathF.Max(spread.X, spread.Y) / 2 - Post;
        one.Add(new Gateway { Reach = reach, Length = PieceArt.Bridges.Contains(gate.Piece) ? 2 * reach : 0 });
    }

    /// <summary>
    /// Range also sets the plot in Settle: 1.2 here keeps 2.4 by 2.4 metres free.
    /// </summary>
    private static Roaming Fowl(Heard voice) => new() { Range = 1.2f, Speed = 0.55f, Steps = (0.035f, 9), Bow = (55, 0.4f), Voice = voice };

    private static Roaming Waterfowl(Heard voice) => new() { Range = 1.3f, Speed = 0.35f, Bow = (35, 1.1f), Voice = voice };

    private static Roaming Rodent(Heard voice) => new() { Range = 1.5f, Speed = 1.3f, Steps = (0.2f, 2), Bow = (18, 1.2f), Voice = voice };

    private static Roaming Amphibian(Heard voice) => new() { Range = 1.4f, Speed = 0.9f, Steps = (0.4f, 1.4f), Bow = (-12, 0.9f), Voice = voice };

    private void TurnSails(SceneObject pump)
    {
        pump.Add(new Sweep { Middle = Art.Pieces.Yard.Hub, Radius = pieces["sails"].High.Y });
        // The child must already hang there under this name; Countryside.Make names a moving part
        // after its piece.
        pump.Child("sails")!.Add(new LoopRotateAnimation { RotationAxis = Vector3.UnitZ, RotationSpeed = 40 });
    }

    /// <summary>One voice speaks for the whole family.</summary>
    private void Settle(SceneObject home, Func<Heard, Roaming> manner, string sound, params ReadOnlySpan<string> family)
    {
        var voice = home.Add(new Heard(sound) { OnAppearing = false });
        // This Roaming is made only to read its range, and is then dropped.
        var range = manner(voice).Range;
        home.Add(new Plot { Size = new(2 * range) }); // no horse rests among them
        var share = Angles.PerTurn / family.Length;
        for (var i = 0; i < family.Length; i++)
        {
            // One for each animal, because the slice set next differs.
            var roaming = manner(voice);
            // Start and width: four animals begin a quarter turn apart, and the unused 30 percent
            // of each share keeps neighbours separate.
            roaming.Slice = (i * share, share * 0.7f);
            home.AddChild(family[i]).With(new View(pieces[family[i]]), roaming).LocalScale = new(Size);
        }
    }
}
