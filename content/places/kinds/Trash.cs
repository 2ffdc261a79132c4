/*
 * Assembles the can from a body, a lid hinged on it and an unseen holder that accepts every item.
 * Whoever stops in the area behind the site has his things moved by the input transfer into that
 * holder, and TrashCan ties area, holder and the moving parts together.
 */
using Content.Interface;
using Content.Manners;
using Content.Scenes;
using Content.Talkers;

namespace Content.Places;

/// <summary>A can that lifts its lid for whoever stops in front of it, and swallows what he carries.</summary>
internal static class Trash
{
    private const int Slots = 3;
    private const float Size = 1.2f;
    private static readonly Vector3 Hinge = new(0, 0.85f, -0.42f), Mouth = new(0, 0.6f, 0);

    public static void Build(Site site)
    {
        var pieces = site.Scene.Kit.Pieces;
        var can = site.Object.AddChild("Can");
        var body = can.AddChild("Body").With(new View(pieces["trash_can"]) { ShadesGround = true });
        var lid = body.AddChild("Lid", Hinge).With(new View(pieces["trash_lid"]));
        site.Object.Add(new Obstacle { Shape = Shape.Cylinder(0.4f, 1) });
        var inside = site.Object.AddChild("Inside", Mouth);
        for (var i = 0; i < Slots; i++) inside.AddChild("Slot").Add(new ItemSlot());
        var holder = inside.Add(new ItemHolder { Filter = ItemFilter.Everything });
        var area = Area.Add(site.Object, site.Behind, Handover.Carriers, GroundSign.Drop, size: Size, emblem: Icon.Close.Sprite, isStrict: true);
        // Made from the finished area and then hooked back into it: one object decides on the
        // hesitation and also words the remark, so the two cannot disagree.
        var qualms = new Qualms(area, holder, area.Object.Add(new StaysForIt(area)));
        area.Hesitation = qualms.Before;
        area.Object.Add(new Remark(NearMark.HalfStep, qualms.WhyNot) { IsTried = true });
        // Half of Size gives a radius of 0.6, so this follows the area when Size changes.
        area.Object.Add(new Obstacle { Shape = Shape.Cylinder(Size / 2, 1.5f), IsOnlyAvoided = true }); // nobody is led over it with something in his arms
        Handover.Add(site.Object, Handover.IdOf(site.Name, TransferType.Input), holder, TransferType.Input, area);
        site.Object.Add(new TrashCan { InteractableArea = area, ItemHolder = holder, CanParent = can, CanBody = body, CanLid = lid });
    }
}
