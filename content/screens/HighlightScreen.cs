/*
 * Builds the lesson screen: a dark layer with a hole, the target, and over both one box with the
 * hand and the words. UnmaskUI holds the target and the hand, and LessonWords reads it at each
 * late step to write the words and move the tip. Hand and words lie under one Group, so that
 * LessonWords can hide them together.
 */
using Content.Interface;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>A light veil lies over all but what the player is to press; a hand shows how, and a few words say why.</summary>
public static class HighlightScreen
{
    /// <summary>
    /// Presses what the lesson suggests, and the lit target itself if nothing is suggested or it
    /// has no Rectangle.
    /// </summary>
    internal static readonly Answer Answer = Answer.To<UnmaskUI>(static (light, hand) => hand.Click(light.Shown.Suggested?.Find<Rectangle>() ?? light.Target));

    public static readonly Template Template = Screen.Make("Highlight", one =>
    {
        var target = Box().Named("Target");
        var tip = Box();
        var hand = Hand(tip);
        var hole = new Hole { Color = Mist.WithOpacity(1), Frame = PaintFrame };
        var seen = new Group();
        var shown = Box(hand).Full().With(seen);
        one.Holding(Box().Full().Named("Dark").With(hole), target, shown);
        var light = one.Add(new UnmaskUI
        {
            Settings = ScreenOrder.Highlight,
            Background = hole,
            Target = target.Rectangle,
            Hand = hand.Get<TutorialHand>(),
        });
        shown.Add(one.Add(new LessonWords(light, tip, seen)).Plate);
    });

    private static void PaintFrame(Brush brush, Rect hole)
    {
        brush.Ring(hole.Grow(5), 46, 9, Honey.Top, Honey.Bottom);
        // Runs from 0 to 1 in about 0.91 seconds; at 0.5 the outer ring has grown by 22, with
        // radius 63 and half its opacity.
        var ring = (float)(brush.Time * 1.1 % 1);
        brush.Ring(hole.Grow(5 + ring * 34), 46 + ring * 34, 5, White.WithOpacity(1 - ring), Color.Hex(0xFFE9A8, 1 - ring));
    }

    private static SceneObject Hand(SceneObject tip)
    {
        var near = Ripple();
        var far = Ripple();
        var finger = Box().Size(150, 150).At(0.5f, 0.5f, 42, 66).On(static (brush, box) => brush.Free(Icon.Hand.Sprite, box.Middle, box.Width));
        return Box(tip.Holding(near, far, finger)).Named("Hand").With(new TutorialHand
        {
            HandRect = finger.Rectangle, Taps = [new(near.Get<Look>(), Vector3.One), new(far.Get<Look>(), new(1.5f))],
        });
    }

    private static SceneObject Ripple() => Box().Size(90, 90).On(static (brush, box) => brush.Ring(box, box.Width / 2, 6, White, White));
}
