/*
 * Builds the little scene that the stables screen shows as a picture: a turntable with a horse,
 * the props and effects of its care, and a camera of its own. It is all one Template, made when
 * first asked for. Props hang on the horse's body switched off, and effects are told not to play
 * at once, so a new preview shows just the horse. StablePreviewHorse gets hold of all the parts
 * and sounds; nothing is started from here.
 */
using Content.Art;
using Content.Art.Pieces;
using Content.Sounds;

namespace Content.Horses;

/// <summary>The turntable of the stables screen, with the horse on it and the props of its care.</summary>
public sealed class StablePreview(HorseTemplates horses, Studio studio, GameSounds sounds)
{
    public const int Width = 900, Height = 900; // a little more than it is shown with, so that its edges are as smooth as those of letters

    private static readonly ParticleLook Crumbs = new()
    {
        Shape = ParticleShape.Chip, PlaysAtOnce = false, Burst = 12, Rate = 14, Duration = 1.2f,
        Lifetime = new(0.4f, 0.7f), Speed = new(1, 2), Size = new(0.04f, 0.08f), Spread = new(0.3f, 0, 0.3f), EndSize = 0.5f,
        Pull = new(0, -6, 0), Spin = 500, Color = Color.Hex(0xF3CB68), OtherColor = Color.Hex(0xF08A3C),
    };

    private static readonly ParticleLook Hearts = new()
    {
        Shape = ParticleShape.Heart, PlaysAtOnce = false, Burst = 2, Rate = 6, Duration = 1.8f,
        Lifetime = new(1, 1.4f), Speed = new(0.3f, 0.5f), Size = new(0.13f, 0.24f), Spread = new(1.3f, 0.4f, 1.3f), EndSize = 1.3f,
        Pull = default, Color = Color.Hex(0xFF6F86), OtherColor = Color.Hex(0xFFA6B6),
    };

    private static readonly ParticleLook Foam = new()
    {
        Shape = ParticleShape.Ring, PlaysAtOnce = false, Rate = 22, Duration = 2.2f,
        Lifetime = new(0.8f, 1.5f), Speed = new(0.2f, 0.6f), Size = new(0.07f, 0.19f), Spread = new(0.3f, 0.3f, 0.9f), EndSize = 1.3f,
        Pull = new(0, 0.3f, 0), Color = Color.Hex(0xF2FBFF),
    };

    /// <summary>
    /// What is not named here comes from Foam: its lifetime, size, upward pull and not playing at
    /// once. Whoever changes those there changes the gloss as well. It lasts 3 where the foam lasts
    /// 2.2, and so outlives it.
    /// </summary>
    private static readonly ParticleLook Gloss = Foam with
    {
        Shape = ParticleShape.Star,
        Rate = 10,
        Duration = 3,
        Speed = new(0, 0.1f),
        Spread = new(0.3f, 0.8f, 1.5f),
        Spin = 120,
        EndSize = 0.2f,
        Color = Color.Hex(0xFFF3B8),
    };

    /// <summary>
    /// Asks the studio for its kit only when something is built, not when this object is made.
    /// </summary>
    private PieceArt Pieces => studio.Kit.Pieces;

    /// <summary>
    /// Made at the first read and then kept, so all who ask share one Template.
    /// </summary>
    public Template Template => field ??= new("Stable preview horse", one =>
    {
        var table = one.AddChild("Turntable");
        table.Yaw = 128;
        table.Add(new View(Pieces["turntable"]));
        var figure = table.AddChild("Stand", new(0, 0, -0.08f)).AddChild("Horse");
        // Has to come before the components are gathered below: the figure is a bare object until
        // this gives it the HorseVisualController that is fetched from it.
        var (animator, body) = horses.AddFigure(figure); // props lie on the body, and so are as small as a foal is

        // Only the foam is handed over, as WashVFX. The gloss lies under its object, at the same
        // spot, and so goes wherever that goes.
        var foam = AddEffect(body, Foam, new(0.45f, 1.25f, -0.1f));
        AddEffect(foam.Object, Gloss, default);
        // Build gives an emitter with the common look, so it gets a copy that waits like the other
        // effects. Its place is set afterwards, above the middle of the body.
        var cheer = HorseEffects.Cheer.Build(body).Get<ParticleEmitter>();
        cheer.Look = cheer.Look with { PlaysAtOnce = false };
        cheer.Object.LocalPosition = new(0, 1.2f, 0);

        // Beside the turntable and not on it, or the camera would go round with the horse. It is
        // about 7.4 from the point it looks at, where 24.5 degrees take in some 3.2 from edge to
        // edge. A taller horse or prop needs a wider field.
        var eye = one.AddChild("Eye");
        eye.LookFrom(new(0, 2.5f, -7.2f), at: new(0, 0.86f, 0));
        one.Add(new StablePreviewHorse
        {
            Horse = table,
            Figure = figure,
            Animator = animator,
            HorseVisualController = figure.Get<HorseVisualController>(),
            RenderCamera = eye.Add(new PictureCamera(Width, Height) { FieldOfView = 24.5f, Subject = table, DrawsEveryFrame = true }),
            Feeder = AddProp(body, "feed_tub", new(0, 0, 1.04f), default),
            Hand = AddProp(body, "petting_hand", new(0.27f, 1.62f, 0.6f), new(40, 180, 62)),
            Brush = AddProp(body, "horse_brush", new(0.42f, 1.12f, 0.3f), new(0, 180, 75)),
            FeedVFX = AddEffect(body, Crumbs, new(0, 0.45f, 1.04f)),
            PetVFX = AddEffect(body, Hearts, new(0.2f, 1.55f, 0.7f)),
            WashVFX = foam,
            CheerVFX = cheer,
            ChewSFX = sounds.Interface("chew"),
            BrushSFX = sounds.Interface("brush"),
            GreetSFX = sounds.Interface("nicker"),
            CheerSFX = sounds.Interface("grow"),
        });
    });

    /// <summary>A place that pops up, and in it the thing that moves.</summary>
    private SceneObject AddProp(SceneObject body, string piece, Vector3 position, Vector3 degrees)
    {
        // Switched off before the piece is built into it, so the piece is not seen until the place
        // is switched on.
        var place = body.AddChild($"Place of {piece}", position, Angles.Turn(degrees)).Off();
        Pieces.Template(piece).Build(place);
        return place;
    }

    private static ParticleEmitter AddEffect(SceneObject under, ParticleLook look, Vector3 position)
    {
        // Named after its shape, so the foam is "Ring effect". The emitter is returned, and its
        // Object is this new child, not the body.
        var effect = under.AddChild($"{look.Shape} effect", position);
        return effect.Add(new ParticleEmitter(look));
    }
}
