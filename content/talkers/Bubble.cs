using Content.Interface;
using Content.Templates;

namespace Content.Talkers;

/// <summary>What somebody says, over the head and turned to the player.</summary>
public static class Bubble
{
    private const float UnitsInMetres = 0.0085f, Height = 2.7f, Width = 420;

    public static SpeechBubbleWUI Over(SceneObject speaker, params string[] phrases) => Over(speaker, seconds: 0, phrases);

    /// <summary>It goes by itself after so many seconds; with none it stays until it is hidden.</summary>
    public static SpeechBubbleWUI Over(SceneObject speaker, float seconds, params string[] phrases)
    {
        var bubble = Floating.At(speaker, "Bubble", new(0, Height, 0), UnitsInMetres);
        var words = Parts.Says("", 0.5f, Width);
        var content = words.Add(new Group { Opacity = 0, CatchesPointer = false });
        bubble.Add(words);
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
