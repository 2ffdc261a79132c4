/*
 * Builds the templates that are shown on the preview stage. Put places a piece from the kit under
 * a parent, Make wraps the pieces in a Things child and adds the arrival, and Floating adds
 * bobbing, swaying and sparks on top of Make. The arrival belongs to the outer object and the
 * loops to Things, so the two motions add up and do not overwrite each other. FilmStar is
 * assembled by itself, since she also has an animator and an exit.
 */
using Content.Art;
using Content.Art.Effects;
using Content.Art.People;
using Content.Tables;

namespace Content.Monetisation;

/// <summary>The small living things on the stages of offer windows. Each fits 2.5 metres around its origin, and faces backward, where the camera is.</summary>
internal sealed class OfferPreviews(Kit kit)
{
    private static readonly PreviewItemAnimationData Whirling = new() { FullSpin = true, ScaleDuration = 0.45f, RotationDuration = 0.9f };

    /// <summary>
    /// Height starts at zero and width at 0.6, so the grove begins as a flat disc, springs up past
    /// its full height and then settles.
    /// </summary>
    private static readonly PreviewItemAnimationData Growing = new()
    {
        StartScale = new(0.6f, 0, 0.6f),
        ScaleDuration = 0.9f,
        ScaleEaseY = Ease.OutElastic,
        RotationAngle = 70,
    };

    public Template Case => Floating("Case", things =>
    {
        Put(things, "money_case", new(0, -0.68f, 0), 1.75f, new(0, 200, 0));
        Put(things, "coin", new(-1.35f, -0.4f, 0), 0.95f, new(0, 160, 14));
        Put(things, "coin", new(1.38f, 0.1f, 0.1f), 0.8f, new(0, 205, -16));
        Put(things, "coin", new(-1.2f, 0.5f, 0.3f), 0.55f, new(0, 200, -10));
    });

    /// <summary>
    /// The piece name comes from SparklingTool, so the preview follows when that class changes its
    /// piece.
    /// </summary>
    public Template Tool => Floating("Tool", things => Put(things, SparklingTool.Piece, new(-0.26f, -0.52f, 0), 2.9f, new(30, 90, 0)));

    public Template Gems => Floating("Gems", things =>
    {
        Put(things, "gem", new(0, -0.7f, 0), 3.9f, new(-10, 0, 0));
        Put(things, "gem", new(-1.3f, -0.6f, 0.3f), 1.7f, new(0, 20, 20));
        Put(things, "gem", new(1.3f, -0.1f, 0.3f), 1.4f, new(0, 40, -24));
    });

    public Template Tokens => Floating("Tokens", things =>
    {
        // The squares make an arch: for i = -1, 0, 1 the height is -0.12, 0.1, -0.12 and the depth
        // 0.3, 0, 0.3, so the middle token is highest and nearest the camera, while the outer two
        // lean 20 degrees either way.
        for (var i = -1; i <= 1; i++) Put(things, "skip_token", new(0.7f * i, 0.1f - 0.22f * i * i, 0.3f * i * i), 1.55f, new(0, 180, 20 * i));
    });

    public Template Grove => Make("Grove", Growing, things =>
    {
        things.LocalPosition = new(0, -0.62f, 0);
        things.Add(new LoopRotateAnimation { RotationAxis = Vector3.UnitY, RotationSpeed = 14 });
        Put(things, "turf", default, 1.3f);
        Put(things, "fir", new(0.1f, 0, 0.4f), 0.32f);
        Put(things, "birch", new(-0.7f, 0, -0.2f), 0.27f);
        Put(things, "apple", new(0.68f, 0, -0.25f), 0.27f);
        Put(things, "mushrooms", new(0, 0.04f, -0.85f), 0.6f);
    });

    /// <summary>She waves between two stars, which then burst.</summary>
    public Template FilmStar => new("FilmStar", one =>
    {
        var figure = kit.People.Template(Cast.FilmStar.Name).Build(one);
        // The picture ends about 1.25 below the origin, so her own origin lies half a metre under
        // its lower edge.
        figure.LocalPosition = new(0, -1.75f, 0);
        figure.LocalScale = new(1.7f);
        figure.Yaw = 188;
        var animator = figure.Get<Animator>();
        var arrival = new PreviewItemAnimation { Data = new() { RotationAngle = 50, RotationDuration = 0.5f, AnimationDelay = 0.1f }, Animator = animator };
        // Waits to be started and runs once. The picture shows about 2 metres to each side, so 2.9
        // takes her past its edge. Only the figure moves; the stars hang on the outer object and
        // stay.
        var exit = new LoopMoveAnimation { Offset = new(-2.9f, 0, 0), Duration = 1.3f, Ease = Ease.InSine, LoopCount = 1, ManualStart = true };
        one.Add(new PreviewVip
        {
            PreviewItem = one.Add(new PreviewItem { Narrative = one.Add(arrival) }),
            Animator = animator,
            AnimatorListener = one.Add(new PreviewAnimatorListener { Animator = animator }),
            LoopMoveAnimation = figure.Add(exit),
            ParticleSystem = kit.Effects["stars"],
            SpawnPoints = [Put(one, "star", new(-1.3f, 0.1f, 0), 0.6f, new(0, 180, 12)), Put(one, "star", new(1.3f, 0.4f, 0), 0.5f, new(0, 180, -15))],
            ParticleMoney = kit.Effects["sparkle"].Build(one).Get<ParticleEmitter>(),
        });
    });

    private static Template Make(string name, PreviewItemAnimationData arrival, Action<SceneObject> build) => new(name, one =>
    {
        build(one.AddChild("Things"));
        one.Add(new PreviewItem { Narrative = one.Add(new PreviewItemAnimation { Data = arrival }) });
    });

    /// <summary>Bobs and sways among sparks.</summary>
    private static Template Floating(string name, Action<SceneObject> build) => Make(name, Whirling, things =>
    {
        // Starting 14 degrees to one side and swinging by 28 takes it as far to the other, so the
        // front faces the camera midway.
        things.LocalRotation = Angles.Turn(0, -14, 0);
        things.Add(new LoopMoveAnimation { Offset = new(0, 0.1f, 0), Duration = 1.3f });
        things.Add(new LoopRotateTween { Rotation = new(0, 28, 0), Duration = 2.1f, Ease = Ease.InOutSine, LoopType = LoopType.Yoyo });
        things.AddChild("Sparks").Add(new ParticleEmitter(EffectArt.LookOf("sparkle") with { Spread = new(3.2f, 1, 2), Size = new(0.16f, 0.3f) }));
        build(things);
    });

    private SceneObject Put(SceneObject things, string piece, Vector3 place, float scale, Vector3 turn = default)
    {
        // Place and turn are relative to the parent, so a piece moves along with whatever animates
        // that parent. Leaving out the turn gives none.
        var one = kit.Pieces.Template(piece).Build(things);
        one.LocalPosition = place;
        one.LocalScale = new(scale);
        one.LocalRotation = Angles.Turn(turn);
        return one;
    }
}
