using Content.Art.Effects;
using Content.Horses;
using Content.Sounds;
using Content.Templates;

namespace Content.Riders;

/// <summary>What the horse of every guest consists of.</summary>
internal static class GuestHorse
{
    private const float Trot = 3.8f; // metres a second

    public static Template Make(HorseTemplates horses, Picture? mud = null, GameSounds? sounds = null) =>
        new("Guest's horse", one => Build(one, horses, mud, sounds));

    private static void Build(SceneObject one, HorseTemplates horses, Picture? mud, GameSounds? sounds)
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
        if (sounds != null) one.Add(new Hoofbeats(animator, sounds.World("hoof-soil", 0.35f)));

        var shine = one.AddChild("Shine", new(0, 1.25f, 0.1f));
        one.Add(new HorseMud
        {
            Coat = [look.Body, look.Hair], Splashes = mud, Shine = shine.Add(new ParticleEmitter(WaterEffects.Shine)),
        });

        Touchable.Add(one, InteractionEntityType.Horse, radius: 0.6f, height: 2);
    }
}
