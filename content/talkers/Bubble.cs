using Content.Interface;
using Content.Templates;

namespace Content.Talkers;

/// <summary>What somebody says, over the head and turned to the player.</summary>
public static class Bubble
{
    private const float UnitsInMetres = 0.0085f, Height = 2.7f, Width = 420, Padding = 56;
    private const float Face = 1.4f, HalfFace = 0.25f; // metres
    private const float Glass = 0.75f; // of a bubble before the rider: at dusk, too, one reads it at a glance
    private const int OverNumbers = 2; // of the axe, and prices
    private const float InMiddle = 0.5f, AtRightEnd = 0.88f; // where its tip is

    public static SpeechBubbleWUI Over(SceneObject speaker, params string[] phrases) => Over(speaker, seconds: 0, phrases);

    /// <summary>It goes by itself after so many seconds; with none it stays until it is hidden.</summary>
    public static SpeechBubbleWUI Over(SceneObject speaker, float seconds, params string[] phrases) => Make(speaker, InMiddle, seconds, phrases);

    /// <summary>For one who has something worth seeing on his right.</summary>
    public static SpeechBubbleWUI ToLeftOf(SceneObject speaker, float seconds) => Make(speaker, AtRightEnd, seconds, []);

    /// <summary>It floats right over the hat, and never turns to glass for that.</summary>
    public static SpeechBubbleWUI OverRider(SceneObject rider, float seconds) => Make(rider, InMiddle, seconds, [], isHis: true);

    private static SpeechBubbleWUI Make(SceneObject speaker, float tip, float seconds, string[] phrases, bool isHis = false)
    {
        var bubble = Floating.At(speaker, "Bubble", new(0, Height, 0), UnitsInMetres);
        bubble.Get<Canvas>().Order = OverNumbers;
        var edges = bubble.Get<KeepsOffHud>();
        edges.IsAllOrNothing = true;
        edges.IsRiders = isHis;
        var side = new BubbleSide(tip, Width + Padding);
        var words = Parts.Says("", () => side.Tip, Width);
        var content = words.Add(new Group { Opacity = 0, CatchesPointer = false });
        if (!isHis) bubble.Add(new InSight { Offset = new(0, Face - Height, 0), HalfWidth = HalfFace }); // the rider is found anyway
        words.Add(new Readable { IsSaid = true, IsRiders = isHis });
        words.Add(new Ink());
        bubble.Add(Tree.Box(words).With(side, new ShyPlate { IsHis = isHis, Glass = Glass }));
        return bubble.Add(new SpeechBubbleWUI
        {
            Content = content,
            SpeechText = words.Get<Text>(),
            Phrases = phrases,
            IsTemporary = seconds > 0,
            ScreenTime = seconds,
        });
    }

    /// <summary>Makes a figure tell one of its phrases to whoever comes within earshot.</summary>
    public static void Chat(SceneObject speaker, string[] phrases, float earshot, float ahead = 0)
    {
        speaker.Add(new NarratorActorStateMachineInstaller());
        speaker.Add(new NarratorActor());
        Touchable.Add(speaker, InteractionEntityType.Narrator);
        Listen(speaker, earshot, ahead);
        Over(speaker, phrases);
    }

    /// <summary>Whoever comes as near as this to a spot so far in front of the speaker is spoken to.</summary>
    public static void Listen(SceneObject speaker, float radius, float ahead = 0)
    {
        var area = speaker.AddChild("Earshot", new(0, 0, ahead));
        area.Add(new Trigger { Shape = Shape.Cylinder(radius, 2) });
        area.Add(new InteractableArea { InteractionType = InteractionType.InteractWhenTriggered, InteractionEntityType = InteractionEntityType.Player });
    }
}
