using Content.Art;
using Content.Art.Effects;
using Content.Art.Horses;
using Content.Horses;
using Content.Sounds;
using Content.Templates;

namespace Content.Riders;

/// <summary>What the horse of every guest consists of.</summary>
internal static class GuestHorse
{
    private const float Trot = 3.8f; // metres a second

    /// <summary>Where mud cakes on one that has rolled in it.</summary>
    private static readonly (Bone Bone, Vector3 Offset)[] Clods =
    [
        (Bone.Hips, new(0.1f, 0.24f, -0.12f)),
        (Bone.Hips, new(-0.24f, 0.05f, -0.1f)),
        (Bone.Chest, new(0.2f, 0.02f, 0.2f)),
        (Bone.Chest, new(-0.2f, -0.04f, 0.24f)),
        (Bone.Head, new(0, 0.21f, 0.06f)),
    ];

    public static Template Make(HorseTemplates horses, Kit? kit = null, GameSounds? sounds = null) =>
        new("Guest's horse", one => Build(one, horses, kit, sounds));

    private static void Build(SceneObject one, HorseTemplates horses, Kit? kit, GameSounds? sounds)
    {
        var animator = horses.AddFigure(one).Animator;
        var look = one.Get<HorseVisualController>();
        HorseTemplates.AddSeat(one, animator);
        one.Add(new HorseActorStateMachineInstaller());
        one.Add(new HorseActor());
        one.Add(new HorseActorAnimatorController { Animator = animator, ShowIdleAnimationRate = 1.5f });
        one.Add(new SplineFollower());
        one.Add(new SplineNavigator { MaxMoveSpeed = Trot, SpeedFactor = 5, SpeedChangeRateIncrease = 3.5f, SpeedChangeRateDecrease = 8 });
        one.Add(new Bulk());
        one.Add(new HorseManners());
        one.Add(new HorseHeading());
        if (sounds != null) one.Add(new Hoofbeats(animator, sounds.World("hoof-soil", 0.28f)));

        var shine = one.AddChild("Shine", new(0, 1.25f, 0.1f));
        one.Add(new HorseMud
        {
            Coat = [look.Body, look.Hair],
            Splashes = kit?.Horses.Picture("mud"),
            Clods = kit == null ? [] : AddClods(animator, kit.Pieces["clod"], one),
            Shine = shine.Add(new ParticleEmitter(WaterEffects.Shine)),
        });

        Touchable.Add(one, InteractionEntityType.Horse, radius: 0.6f, height: 2);
    }

    private static SceneObject[] AddClods(Animator animator, Mesh clod, SceneObject horse) =>
    [
        .. Clods.Select((spot, i) => animator.Bone($"{spot.Bone}").AddChild("Clod", spot.Offset, Angles.Turn(0, 130 * i, 0)).Off()
            .With(new View(clod) { CastsShadow = false })),
        horse.AddChild("Flies", new(0, 1.7f, 0)).Off().With(new ParticleEmitter(WaterEffects.Flies)),
    ];
}
