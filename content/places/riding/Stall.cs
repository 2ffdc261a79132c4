using Content.Art.Effects;
using Content.Art.Horses;
using Content.Horses;
using Content.Riders;
using Content.Scenes;
using Content.Tables;

namespace Content.Places;

/// <summary>
/// Where a guest's horse stands while it is served, and the words in which a place says what happens to it there.
/// Spots are seen from the horse: it looks along z, and its rider gets off to the left.
/// </summary>
internal sealed class Stall
{
    private const float Farewell = 0.3f, Sniffing = 0.8f; // seconds
    private const float OverHorse = 3, Floor = 0.04f; // of planks or tiles
    private const float Unseen = 0.01f; // a size

    private readonly Site _site;
    private readonly SceneObject _steps;
    private readonly List<InteractionBehaviorBase> _tidying = [];
    private readonly SceneObject _makeshift;
    private readonly bool _isTravelling; // with the player's horse

    public Stall(Site site)
    {
        var (at, yaw) = Roads.Stall(site.Scene.Scenery, site.Name);
        _site = site;
        _steps = site.Object.AddChild("Steps");
        Object = site.Object.AddChild("Stall");
        Object.Place(at, Angles.Turn(0, yaw, 0));
        _makeshift = Object.AddChild("Makeshift").Off();
    }

    private Stall(Site site, SceneObject travelling)
    {
        _site = site;
        _isTravelling = true;
        Object = travelling;
        _steps = travelling.AddChild("Steps");
        _makeshift = travelling.AddChild("Makeshift").Off();
    }

    public SceneObject Object { get; }

    /// <summary>Where a plate hovers that tells what the horse waits for, as seen from the place.</summary>
    public Vector3 Overhead => Object.LocalPosition with { Y = OverHorse };

    /// <summary>Makes the place: a queue of horses, these steps for each, and at the end its rider pays onto a pile.</summary>
    public ChainActorInteractablePlace Open(int queue, Vector3 pile, params InteractionBehaviorBase[] steps) =>
        _site.Object.Add(new ChainActorInteractablePlace
        {
            ActorHolder = HorseQueue.Add(_site, queue),
            InteractionChain = new([.. steps, Service.Pay(_steps, _site, pile, after: steps[^1], waits: false), Pause(Farewell)]),
            DisposeChain = new(_tidying),
        });

    /// <summary>
    /// What the player's own horse gets whenever the place is built or becomes better: a taste of it that needs no goods and nobody's work. It may
    /// stand anywhere then, so the words of the other stall count.
    /// </summary>
    /// <param name="taste">What happens to it.</param>
    /// <param name="served">What guests get, if the camera is to look at it when the player's horse is the first of them.</param>
    /// <param name="work">What somebody has to do for guests' horses. While the player does it for his own, the camera shows nothing else.</param>
    /// <param name="shelf">What guests wait for, if the taste is a poor copy anywhere else. When it is new she waits for her turn in the stall.</param>
    public void Treat(
        Func<Stall, InteractionBehaviorBase> taste,
        InteractionBehaviorBase? served = null,
        WaitTimeInAreaInteractionBehavior? work = null,
        ItemHolder? shelf = null)
    {
        var asked = _site.Scene.Scenery.Marks.FindAll(mark => mark.Place.Name == _site.Name && mark.Missions.Length > 0);
        var own = new Stall(_site, _site.Object.AddChild($"{_site.Name}_treat"));
        var treat = own.Object.Add(new HorseTreat
        {
            Kind = $"{_site.Row.Kind}",
            Makeshift = own._makeshift,
            Place = _site.Object.Get<ChainActorInteractablePlace>(),
            Stall = Object,
            IsForFirstGuest = asked.Exists(static mark => mark.Kind is MarkKind.Drop or MarkKind.Stand),
            IsHandsOn = asked.Exists(static mark => mark.Kind == MarkKind.Stand),
            Served = served,
            Work = work,
            Shelf = shelf,
            Goods = shelf == null ? null : _site.Ware.Template,
            IsForMuddy = _site.Row.Kind == PlaceKind.WashingPlace,
            Steps = new(taste(own), own.Burst(own.Effect(EffectArt.LookOf("glad"), new(0, 2.1f, 0.8f)), "nicker"), own.PackUp()),
            Tidying = new(own._tidying),
        });
        own.Object.Add(new YouFirst(treat));
        own.Object.Add(new LeavesWithHorse(treat));
    }

    public T Step<T>(T step) where T : InteractionBehaviorBase => _steps.Add(step);

    /// <summary>Runs after each horse, also after one that has left in the middle.</summary>
    public void Tidy(InteractionBehaviorBase step) => _tidying.Add(Step(step));

    public SceneObject Spot(string name, Vector3 at) => Object.AddChild(name, at);

    /// <summary>Shows a piece for as long as a treat takes that is not had in the stall itself.</summary>
    public void Improvise(string piece, Vector3 at, float size = 1)
    {
        var thing = _makeshift.AddChild(piece, at).With(ViewOf(piece));
        thing.LocalScale = new(size);
        thing.Add(new OnEnableScaleAnimation { StartScale = new(0.05f), Duration = 0.45f, Ease = Ease.OutBack });
        if (at.Y < OverHorse) LeaveBehind(thing);
    }

    /// <summary>What was improvised goes as softly as it has come.</summary>
    private InteractionBehaviorBase PackUp() => Together([.. _makeshift.Children.Select(thing => Resize(thing, size: 0))]);

    /// <summary>An effect that waits for its step.</summary>
    public ParticleEmitter Effect(ParticleLook look, Vector3 at) => Spot("Effect", at).Add(new ParticleEmitter(look with { PlaysAtOnce = false }));

    /// <summary>Waits for one of the things on the shelf, and uses it up.</summary>
    public InteractionBehaviorBase Use(ItemHolder shelf) => InTurn(
        Service.Wish(_steps, _site, shelf, Overhead),
        Step(new RemoveItemWithHolder { ItemHolder = shelf, ItemData = _site.Ware.Kind }));

    /// <summary>The horse wishes for something of one of two shelves, and it is used up. What comes of it may depend on that.</summary>
    public Choice Choose(ItemHolder first, ItemHolder second)
    {
        return new(_steps, Overhead + Vector3.UnitY * 0.3f, Sniffing, Offer(_site, first), Offer(_site.Second!, second));

        Offer Offer(Site site, ItemHolder shelf) => new(site, shelf, Step(new RemoveItemWithHolder { ItemHolder = shelf, ItemData = site.Ware.Kind }));
    }

    /// <summary>The rider gets off, and waits at a spot from which they watch their horse: its middle, or that part of it.</summary>
    public InteractionBehaviorBase Dismount(Vector3 at, Vector3 watching = default)
    {
        var spot = Spot("Rider's spot", at);
        spot.LocalRotation = Angles.Look((watching - at).WithY(0));
        return Step(new DismountHorseInteractionBehavior { WaitingPoint = spot });
    }

    /// <summary>Has to come before the end: only a rider in the saddle pays.</summary>
    public InteractionBehaviorBase Mount() => Step(new MountHorseInteractionBehavior());

    /// <summary>The horse makes one of its movements; the chain waits for so much of it.</summary>
    public InteractionBehaviorBase Act(Clip movement, float share = 1) =>
        InTurn(Step(new AnimationHorseInteractionBehavior { Hash = movement.Name, AnimationDuration = 0 }), Pause(movement.Length * share));

    /// <summary>The horse makes a movement in a treat, where it may stand anywhere and have a rider. The chain waits for all of it.</summary>
    public InteractionBehaviorBase Lounge(Clip inStall, Clip elsewhere) => InTurn(
        Step(new Posing { InStall = new(inStall.Name), Elsewhere = new(elsewhere.Name), UnderRider = Cues.Pet }), Pause(inStall.Length * 0.95f));

    /// <summary>The horse keeps up one of its poses during these steps.</summary>
    public InteractionBehaviorBase Keep(Clip pose, params InteractionBehaviorBase[] steps) => Step(new Meanwhile(steps) { Movement = new(pose.Name) });

    /// <summary>The rider, who has got off, works with a tool during a step.</summary>
    public InteractionBehaviorBase LetRider(Cue gesture, string tool, InteractionBehaviorBase step) =>
        Step(new Meanwhile(step) { Movement = gesture, IsTheRiders = true, Tool = _steps.AddChild(tool).With(ViewOf(tool)).Off() });

    /// <summary>One step once the place has reached a level, and another before.</summary>
    public InteractionBehaviorBase FromLevel(int level, InteractionBehaviorBase step, InteractionBehaviorBase otherwise)
    {
        List<IPlaceBuilder> place = [];
        _site.Scene.Links.Add(() => place.Add(_site.Builder));
        return Step(new IfPlacedPlaceBuilderInteractionBehavior
        {
            PlaceBuilders = place, RequiredLevel = level, TrueChain = new(step), FalseChain = new(otherwise),
        });
    }

    public InteractionBehaviorBase Sound(string name) =>
        Play(new SimpleTransformAnimation { Audio = new(new AudioDataList(_site.Scene.Sounds.World(name)), Object) });

    public InteractionBehaviorBase Pause(float seconds) => Step(new DelayInteractionBehavior { Delay = seconds });

    /// <summary>Sets off an effect that ends by itself, and a sound with it.</summary>
    public InteractionBehaviorBase Burst(ParticleEmitter effect, string? sound = null) =>
        Step(new VFXInteractionBehavior { Vfx = effect, PlayOnAwake = false, AudioData = sound == null ? null : _site.Scene.Sounds.World(sound) });

    /// <summary>An effect goes on for as long as a step takes.</summary>
    public InteractionBehaviorBase With(ParticleEmitter effect, InteractionBehaviorBase step)
    {
        Tidy(End());
        return InTurn(Burst(effect), step, Step(End()));

        VFXInteractionBehavior End() => new() { Vfx = effect, PlayOnAwake = false, PlayMode = InteractablePlayMode.Stop };
    }

    /// <summary>A sound goes on for as long as a step takes.</summary>
    public InteractionBehaviorBase With(string sound, InteractionBehaviorBase step)
    {
        var loop = _site.Scene.Sounds.World(sound, loop: true);
        var start = Step(new AudioLoopStartInteractionBehavior { Audio = loop, Owner = Object, TransformPosition = Object });
        Tidy(new AudioLoopStopInteractionBehavior { Start = start });
        return InTurn(start, step, Step(new AudioLoopStopInteractionBehavior { Start = start }));
    }

    /// <summary>Hangs something of the place on a bone of the horse, too small to be seen yet. It comes back when the horse is done.</summary>
    public InteractionBehaviorBase Hang(SceneObject thing, Bone bone, Vector3 offset)
    {
        var found = Step(new GetHorseBoneInteractionBehavior { Bone = $"{bone}" });
        Tidy(new SetParentInteractionBehavior { Target = thing, Parent = thing.Parent });
        return InTurn(found, Step(new SetParentInteractionBehavior
        {
            Mode = SetParentInteractionBehavior.SetMode.Getter,
            Target = thing,
            ParentGetter = found,
            SpawnOffsets = new(offset, Quaternion.Identity, new(Unseen)),
        }));
    }

    /// <summary>A piece that lies out of sight until it is hung on a horse.</summary>
    public SceneObject Prop(string piece) => LeaveBehind(Object.AddChild("Props").Off().AddChild(piece).With(ViewOf(piece)));

    /// <summary>It is no longer seen when the player rides his horse away from it.</summary>
    public SceneObject LeaveBehind(SceneObject thing) => _isTravelling ? thing.With(new StaysBehind()) : thing;

    /// <summary>Lets something spring to a size, or shrink to nothing.</summary>
    public InteractionBehaviorBase Resize(SceneObject thing, float size, float seconds = 0.3f) => Play(new SimpleTransformAnimation
    {
        Scale = new(thing, new(MathF.Max(size, Unseen)), seconds) { Ease = size > 0 ? Ease.OutBack : Ease.InQuad },
    });

    /// <summary>Gives the horse a piece to wear on its way home.</summary>
    public InteractionBehaviorBase Wear(string piece, Bone bone, Vector3 offset = default)
    {
        var worn = _site.Scene.Container.Get<HorsePieces>().Worn(piece);
        return Step(new AttachItemDataObjectToHorseBoneInteractionBehavior
        {
            Entries = [new() { SourceType = AttachSourceType.Prefab, Prefab = worn, BoneName = $"{bone}", PositionOffset = offset }],
        });
    }

    public InteractionBehaviorBase Play(params IEnumerable<SimpleTransformAnimation> timeline) =>
        Step(new PlaySimpleTransformAnimationInteractionBehavior { Animations = [.. timeline] });

    /// <summary>One after the other, as one step.</summary>
    public InteractionBehaviorBase InTurn(params IEnumerable<InteractionBehaviorBase> steps) =>
        Step(new FunctionInteractionBehavior { Operations = new([.. steps]) });

    /// <summary>Side by side, until the last has ended.</summary>
    public InteractionBehaviorBase Together(params InteractionBehaviorBase[] steps) =>
        Step(new WaitAllInteractionBehavior { ParallelChains = [.. steps.Select(step => new InteractionChain(step))] });

    /// <summary>What somebody in the saddle does it with.</summary>
    public SceneObject OnPole(View end)
    {
        var pole = Object.AddChild("On a pole").With(_site.View("tool_long_hook")).Off();
        pole.AddChild("End", new(0, Art.People.Tools.Pole, 0)).With(end);
        return pole;
    }

    /// <summary>Somebody has to work beside the horse for a while. Helpers are sent there.</summary>
    public WaitTimeInAreaInteractionBehavior Work(float seconds, Sprite emblem, Func<InteractableArea, AtWork> show)
    {
        var work = Step(Service.Work(_site, seconds, emblem, barHeight: OverHorse, Floor, isOpen: true));
        _site.Object.Add(new WorkSpot(_site.Behind) { Work = work.InteractableArea });
        Object.Add(show(work.InteractableArea)).Follow(work);
        return work;
    }

    private View ViewOf(string piece) => _site.View(piece, castsShadow: false);
}
