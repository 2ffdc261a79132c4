/*
 * Turns a set of bodies into a template from which walking guests are built. One Make draws the
 * bodies from the kit and hands them to the other, which wraps Build in a Template. Build then
 * puts movement, mood, hands and all the bodies on one scene object. Effects and sounds may be
 * absent, and the guest is then put together without them.
 */
using Content.Art;
using Content.Art.Effects;
using Content.Art.People;
using Content.Sounds;
using Content.Templates;

namespace Content.Guests;

/// <summary>What every guest on foot consists of. Who it looks like is decided anew at each visit.</summary>
public static class GuestTemplate
{
    private const float Radius = 0.3f, Height = 1.7f, OverHead = 1.8f;

    public static Template Make(Kit kit, GameSounds sounds) =>
        Make([.. Cast.Visitors.Select(person => new GuestLook(kit.People[person.Name], person.Size))], kit.Effects, sounds);

    /// <summary>
    /// The CustomerActor is created inside the lambda, so no two guests built from the template
    /// share one.
    /// </summary>
    public static Template Make(IReadOnlyList<GuestLook> looks, EffectArt? effects = null, GameSounds? sounds = null) =>
        new("Guest", one => Build(one, new CustomerActor(), looks, effects, sounds));

    public static void Build(SceneObject one, CustomerActor guest, IReadOnlyList<GuestLook> looks, EffectArt? effects, GameSounds? sounds)
    {
        one.Add(new CustomerActorStateMachineInstaller());
        one.Add(guest);
        one.Add(new Walker { Speed = 2, Radius = Radius });
        one.Add(new NavMeshNavigator());
        // The slot is read whenever Place is asked, not once here; without a slot the answer is
        // null.
        one.Add(new GivesWay { Place = () => guest.TargetSlot?.Transform });
        one.Add(new Animator(new PersonSkeleton(), PersonMoves.Layers));
        one.Add(new CustomerAnimatorController());
        var mood = one.AddChild("Mood", new(0, OverHead, 0));
        one.Add(new CustomerMood
        {
            HappyVfx = effects?["glad"].Build(mood).Get<ParticleEmitter>(),
            AngryVfx = effects?["cross"].Build(mood).Get<ParticleEmitter>(),
            HelloAudioData = sounds?.World("visitor-hello"),
            HappyAudioData = sounds?.World("visitor-happy"),
            AngryAudioData = sounds?.World("visitor-angry"),
        });
        one.Add(new CustomerVisualController());
        Touchable.Add(one, InteractionEntityType.Customer, Radius, Height);
        var hands = one.AddChild("Hands", new(0, 0.7f, 0.4f));
        hands.Add(new ItemHolder());
        hands.AddChild("Slot").Add(new ItemSlot());
        var grip = one.AddChild("Grip", new(0, 0.85f, 0.4f));
        one.Add(new CharacterIKController { Settings = [new(Limb.LeftHand, grip)] }); // the right hand is free to wave
        one.Add(new CharacterItemHolderController());
        one.Add(new AnimationEventsHandler());
        if (sounds != null) one.Add(new CharacterFootstepController { Footsteps = FootstepSet.OfGuest(sounds) });
        one.Add(new Friendly());
        // Every body is added but left off, so one has to be made active before the guest can be
        // seen. Size scales the body alone: the touch height of 1.7 and the mood at 1.8 stay the
        // same for each look.
        foreach (var look in looks)
        {
            var body = one.AddChild(look.Body.Name);
            body.LocalScale = new(look.Size);
            body.Active = false;
            body.Add(new FigureView(look.Body));
        }
    }
}
