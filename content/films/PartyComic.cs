using Content.Art;
using Content.Art.People;
using Content.Horses;
using Content.Tables;
using static Content.Films.Filming;

namespace Content.Films;

/// <summary>The party at the fountain, after the last ribbon is cut.</summary>
internal static class PartyComic
{
    public const string Name = "comic_finale";

    private const float Ring = 4.8f; // metres: well inside the masts, which would come before faces

    private static readonly Vector3 Fountain = new(39.5f, 0, -6);

    /// <summary>Where the smaller scenes play, before the fountain.</summary>
    private static readonly Vector3 Floor = Fountain + new Vector3(-1.2f, 0, -4.3f);

    /// <summary>Past the fountain, of which one would see no head from near by.</summary>
    private const float ToTable = -46, ToGate = -68, PastPond = 7; // degrees

    private static readonly string[] Captions =
    [
        "Jacob has brought the cake.",
        "Miss Marigold dances. No notes today!",
        "Evening, lanterns, and everybody is here.",
        "Clover meets the youngest foal.",
        "Richard: \"Next time, take the scissors.\"",
        "\"Rose would say: put the kettle on.\"",
    ];

    public static ComicPlan Plan { get; } = new("Party", "garden", MissionTable.All.Length + 1, Captions, static (game, _) => Shots(game));

    public static ComicData Comic { get; } = Plan.MakeScreen();

    private static ComicShot[] Shots(Container game)
    {
        var kit = game.Get<Studio>().Kit;
        var styles = game.Get<HorseStyles>();
        return
        [
            Near(3.9f, ToTable, set =>
            {
                var jacob = Put(set, kit.People.Template("Rival"), default, 165);
                jacob.Get<Animator>().SetLayerWeight(PersonMoves.CarryingLayer, 1);
                Put(set, kit.Pieces.Template("cake"), new(0.12f, 0.68f, -0.5f), 0);
            }),
            Near(4.2f, ToGate, set =>
            {
                Put(set, kit.People.Template("Supervisor"), default, 195).Get<Animator>().SetBool(Cues.Dancing, true);
                Put(set, kit.Pieces.Template("tool_notebook"), new(0.8f, 0.06f, -0.2f), 160);
                Put(set, kit.Effects["hearts"], new(0.7f, 1.2f, 0.3f), 0);
            }),
            new(AlbumLight.Dusk, Fountain + new Vector3(-0.5f, 6.6f, -12.6f), Fountain + new Vector3(-0.3f, 1.1f, -1), 45, set => Gather(game, kit, set), 0.8f),
            Near(6, ToTable, set =>
            {
                PutHorse(game, set, styles.Clover, new(-1.05f, 0, 0), 100).SetTrigger(Cues.Nuzzle);
                PutHorse(game, set, styles.Penny, new(1.2f, 0, -0.2f), 270, GrownStage.Growing_1);
                Put(set, kit.Effects["hearts"], new(0.4f, 1.4f, 0), 0);
            }),
            Near(4.2f, ToGate, set =>
            {
                var richard = Put(set, kit.People.Template("Narrator"), new(-0.6f, 0, 0), 125);
                richard.Get<Animator>().SetLayerWeight(PersonMoves.CarryingLayer, 1);
                Put(set, kit.Pieces.Template("scissors"), new(-0.12f, 0.8f, -0.35f), 180);
                Put(set, kit.People.Rider(), new(0.65f, 0, 0), 235);
            }),
            Near(7.4f, PastPond, set =>
            {
                Put(set, kit.People.Rider(), new(0.1f, 0, -0.8f), 180).Get<Animator>().SetBool(Cues.Waving, true);
                Put(set, kit.People.Template("Narrator"), new(-2.1f, 0, -0.6f), 160).Get<Animator>().SetTrigger(Cues.Clapping);
                PutOwnHorse(game, set, new(-1, 0, 0.5f), 150);
                PutHorse(game, set, styles.Clover, new(1.6f, 0, 0.5f), 215);
                Put(set, kit.Effects["confetti"], new(0, 1.2f, 0), 0);
            }, seconds: 0.9f),
        ];
    }

    /// <summary>Its places are seen from the floor, where one looks along +z.</summary>
    private static ComicShot Near(float metres, float turn, Action<SceneObject> fill, float seconds = 1.3f)
    {
        var round = Angles.Turn(0, turn, 0);
        return new(AlbumLight.Dusk, Floor + Vector3.Transform(new(-metres * 0.06f, 1.5f, -metres), round), Floor + new Vector3(0, 1.05f, 0), 32, set =>
        {
            set.Place(Floor, round);
            fill(set);
        }, seconds);
    }

    /// <summary>Every helper and guest, in a ring with a gap behind the statue, and the horses where it is open toward the one who looks.</summary>
    private static void Gather(Container game, Kit kit, SceneObject set)
    {
        var everybody = Cast.All.Except(Cast.MoreHelpers).ToArray(); // somebody has to look after the ranch
        foreach (var (i, person) in everybody.Index())
        {
            var degrees = 226 + 268f * (i < everybody.Length / 2 ? i : i + 2) / (everybody.Length + 1);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            var figure = Put(set, kit.People.Template(person.Name), Fountain + new Vector3(sin, 0, cos) * Ring, 180 + sin * 35);
            if (i % 2 == 0) figure.Get<Animator>().SetBool(Cues.Waving, true);
            else figure.Get<Animator>().SetTrigger(Cues.Clapping);
        }
        var styles = game.Get<HorseStyles>();
        PutOwnHorse(game, set, Fountain + new Vector3(-2.2f, 0, -5.3f), 130);
        PutHorse(game, set, styles.Clover, Fountain + new Vector3(2.1f, 0, -5.3f), 230);
        PutHorse(game, set, styles.Penny, Fountain + new Vector3(0.1f, 0, -5.9f), 200, GrownStage.Growing_1);
        foreach (var side in (float[])[-3, 3]) Put(set, kit.Effects["confetti"], Floor + new Vector3(side, 1, 1), 0);
    }
}
