/*
 * Assembles a guest's horse out of components when its template is built. The figure and its
 * animator have to come first, because seat, animation, wading, hoofbeats and mud are each handed
 * one of them.
 */
using Content.Art;
using Content.Horses;
using Content.Sounds;
using Content.Templates;

namespace Content.Riders;

/// <summary>What the horse of every guest consists of.</summary>
internal static class GuestHorse
{
    private const float Trot = 3.8f; // metres a second

    public static Template Make(HorseTemplates horses, Kit? kit = null, GameSounds? sounds = null) =>
        new("Guest's horse", one => Build(one, horses, kit, sounds));

    private static void Build(SceneObject one, HorseTemplates horses, Kit? kit, GameSounds? sounds)
    {
        var (animator, figure) = horses.AddFigure(one);
        HorseTemplates.AddSeat(one, animator);
        one.Add(new HorseActorStateMachineInstaller());
        one.Add(new HorseActor());
        one.Add(new HorseActorAnimatorController { Animator = animator, ShowIdleAnimationRate = 1.5f });
        one.Add(new SplineFollower());
        one.Add(new SplineNavigator { MaxMoveSpeed = Trot, SpeedFactor = 5, SpeedChangeRateIncrease = 3.5f, SpeedChangeRateDecrease = 8 });
        one.Add(new Bulk());
        one.Add(new HorseManners());
        one.Add(new HorseHeading());
        // Lowers the figure alone by the depth of the water, while the object that follows the
        // spline keeps its height.
        one.Add(new Wades(figure));
        // Left out without sounds, since it needs a clip to play at each "Step" of the animator.
        if (sounds != null) one.Add(new Hoofbeats(animator, sounds.World("hoof-soil", 0.28f)));

        Mud.Add(one, animator, kit);
        Touchable.Add(one, InteractionEntityType.Horse, radius: 0.6f, height: 2);
    }
}
