/*
 * Makes three templates that show little by themselves: the joystick, a layer for labels in the
 * world, and a layer for flying particles. Each puts its service on the screen's own object and
 * gives it a place in the screen order.
 */
using Content.Interface;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>Screens without anything of their own to see: the stick, and what others put labels and icons on.</summary>
public static class PlainScreens
{
    public static readonly Template Joystick = Screen.Make("Joystick", one =>
    {
        var ring = Box().Named("stick").Size(210, 210).At(0, 1, 70, -64);
        // The area is far wider than the ring, 760 against 210, and as high as the screen; the
        // Joystick sits on the area and only moves the ring's rectangle.
        var area = Box().Size(760, Rectangle.Fill).At(0, 1);
        area.Add(ring);
        var joystick = new Joystick { Stick = ring.Rectangle };
        one.Add(area.With(joystick, new ClearsForCloseUps { IsRiders = true }));
        var input = one.Add(new SimpleInput
        {
            Settings = ScreenOrder.Joystick,
            Joystick = joystick,
        });
        // Up is positive for the input but negative on the screen, so a way of (0, 1) is painted
        // as (0, -1). The painter comes this late because it needs the input.
        ring.On((brush, box) => brush.Joystick(box, input.Way * new Vector2(1, -1)));
        one.Add(new QAHideCanvasContent());
        one.Add(new StickFade { Steering = input, Stick = ring.Add(new Group()) });
    });

    public static readonly Template WorldLabels = Screen.Make("WorldLabels", one =>
        one.With(new WorldUIService { Settings = ScreenOrder.WorldLabels }, new QAHideCanvasContent()));

    public static readonly Template Particles = Screen.Make("Particles", one =>
    {
        // This layer must not catch the pointer, or it would take clicks meant for the screens
        // beneath it.
        one.Get<Group>().CatchesPointer = false;
        one.Add(new UIParticleService
        {
            Settings = ScreenOrder.Particles,
            ParticleAnimator = one.Add(Flights.To(one)),
        });
    });
}
