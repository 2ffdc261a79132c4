using Content.Art.Effects;
using Content.Interface;
using Content.Talkers;

namespace Content.Places;

/// <summary>What moves on the piece "pump", and the spot beside it where somebody works its handle.</summary>
internal sealed class HandPump
{
    /// <summary>Seconds from the top of the handle's way to its bottom: as long as people take for it.</summary>
    private const float Stroke = 0.45f;

    private const float Foot = 0.6f, HalfPump = 0.3f; // metres from its middle to the ground before it, and to each side

    public static readonly Vector3 Spout = new(0, 0.84f, 0.62f);

    private static readonly Vector3 Swing = new(0, 0, -24);

    /// <summary>Where a helper has it in his hands. The player's mark lies further out, so that it does not swing through his horse.</summary>
    private static readonly Vector3 AtHandle = new(1.45f, 0, 0);

    private readonly Site _site;
    private readonly WorkSpot _post;

    public HandPump(Site site)
    {
        _site = site;
        _post = site.Object.Add(new WorkSpot(AtHandle));
        Area = Scenes.Area.Add(site.Object, site.Behind, Handover.Carriers, GroundSign.Stand, site.Name, emblem: site.Row.Emblem.Sprite);
        Area.Hesitation = one => one is Player { Intent: var rider } && !rider.HasSeen(Area) && !rider.HasComeFor(Area) ? float.PositiveInfinity : 0;
        Area.Object.Add(SeenWithPump(site.Object.Position - Area.Object.Position));
        Handle = site.Object.AddChild("Handle").With(site.View("pump_handle"));
        Handle.LocalPosition = new(0, 1.55f, 0);
        Bar = WorkBar.Add(site.Object, Icon.Water.Sprite, new Vector3(0, 2.7f, 0));
    }

    public InteractableArea Area { get; }
    public SceneObject Handle { get; }
    public InteractionProgressBarWUI Bar { get; }

    /// <summary>Whoever comes up to the mark sees also what he is to move: the ground before both.</summary>
    private static InSight SeenWithPump(Vector3 toPump) =>
        new() { Offset = toPump / 2 - Vector3.UnitZ * Foot, HalfWidth = toPump.Length() / 2 + HalfPump };

    /// <summary>What the rider says when he finds that there is nothing to pump.</summary>
    public void TellWhen(Func<bool> isDone, string words) => Area.Object.Add(new Remark(1, () => isDone() ? words : null) { IsTried = true });

    /// <summary>Whoever stands there pumps, the handle goes with his hands, and water runs from the spout.</summary>
    public AtWork Show()
    {
        var rocking = Handle.Add(new LoopRotateTween
        {
            ManualStart = true,
            Rotation = Swing,
            Duration = Stroke,
            Ease = Ease.InOutSine,
            LoopType = LoopType.Yoyo,
        });
        var spout = _site.Object.AddChild("Spout", Spout);
        return _site.Object.Add(new AtWork
        {
            Area = Area,
            Post = _post.Post,
            Gesture = Cues.Pumping,
            Subject = _site.Object,
            Machine = _site.Object,
            LongTool = _site.Object.AddChild("Long hook").With(_site.View("tool_long_hook")).Off(),
            Effects = [spout.Add(new ParticleEmitter(WaterEffects.Gush))],
            Movements = [rocking],
            Sound = _site.Scene.Sounds.World("pump"),
            Beat = 2 * Stroke,
        });
    }
}
