using Content.Art;
using Content.Art.Effects;
using Content.Art.Horses;

namespace Content.Horses;

/// <summary>What sticks to a horse that has rolled in it, and how it shines once that is washed off.</summary>
internal static class Mud
{
    /// <summary>Where mud cakes on one that has rolled in it.</summary>
    private static readonly (Bone Bone, Vector3 Offset)[] Clods =
    [
        (Bone.Hips, new(0.1f, 0.24f, -0.12f)),
        (Bone.Hips, new(-0.24f, 0.05f, -0.1f)),
        (Bone.Chest, new(0.2f, 0.02f, 0.2f)),
        (Bone.Chest, new(-0.2f, -0.04f, 0.24f)),
        (Bone.Head, new(0, 0.21f, 0.06f)),
    ];

    /// <param name="one">The horse.</param>
    /// <param name="animator">Of its figure.</param>
    /// <param name="kit">Without it the mud is not seen.</param>
    /// <param name="shinesFor">Seconds after a wash.</param>
    public static void Add(SceneObject one, Animator animator, Kit? kit, float shinesFor = float.PositiveInfinity)
    {
        var look = one.Get<HorseVisualController>();
        one.Add(new HorseMud
        {
            ShinesFor = shinesFor,
            Coat = [look.Body, look.Hair],
            Splashes = kit?.Horses.Picture("mud"),
            Clods = kit == null ? [] : AddClods(animator, kit.Pieces["clod"], one),
            Shine = one.AddChild("Shine", new(0, 1.25f, 0.1f)).Add(new ParticleEmitter(WaterEffects.Shine)),
        });
    }

    private static SceneObject[] AddClods(Animator animator, Mesh clod, SceneObject horse) =>
    [
        .. Clods.Select((spot, i) => animator.Bone($"{spot.Bone}").AddChild("Clod", spot.Offset, Angles.Turn(0, 130 * i, 0)).Off()
            .With(new View(clod) { CastsShadow = false })),
        horse.AddChild("Flies", new(0, 1.7f, 0)).Off().With(new ParticleEmitter(WaterEffects.Flies)),
    ];
}
