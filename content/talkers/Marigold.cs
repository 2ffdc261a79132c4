/*
 * Describes how to put together a walking, talking supervisor. Make only returns a Template; its
 * lambda adds the state machine, movement, figure, gaze and speech bubble to the object it is
 * given, and each one built shares the same static Remarks.
 */
using Content.Art;
using Content.Templates;

namespace Content.Talkers;

/// <summary>Miss Marigold, who inspects the helpers with notebook and raised eyebrow.</summary>
internal static class Marigold
{
    private const float Pace = 1.8f, SecondsToRead = 4, AboveHat = 0.5f;

    private static readonly DialogData Remarks = new(
        "Straight lines, please.",
        "Hm. Not bad. Do not tell them.",
        "I counted. Twice.",
        "Is that a smile? During working hours?",
        "Rose knew every guest by name. Learn them!",
        "Chin up, boots clean.",
        "I shall make a note of that.",
        "No running, please. Horses excepted.",
        "Good hands. I write that in pencil, mind.",
        "That bucket stood crooked yesterday.",
        "I never praise. I only stop complaining.",
        "Tea is at four. Not at five past.",
        "Very well. Carry on.");

    public static Template Make(Kit kit) => new("Marigold", one =>
    {
        one.Add(new AssistantManagerStateMachineInstaller());
        one.Add(new AssistantManager { SpeechData = Remarks });
        one.Add(new Walker { Speed = Pace });
        one.Add(new NavMeshNavigator());
        one.Add(new GivesWay());
        // Has to come before the next line, which looks on her for the Animator and its hand bone;
        // nothing above adds one.
        kit.People.Template("Supervisor").Build(one);
        one.Get<Animator>().Bone("LeftHand").AddChild("Notebook").Add(new View(kit.Pieces["tool_notebook"]));
        // A point 1.4 up and 3 along her own Z axis. As her child it turns with her, so her
        // default gaze does too.
        var ahead = one.AddChild("Ahead", new(0, 1.4f, 3));
        one.Add(new AssistantManagerAnimatorController());
        one.Add(new AssistantManagerIKController { DefaultLookAtTarget = ahead });
        Touchable.Add(one, InteractionEntityType.Narrator);
        // Added to the offset that Bubble.Over has chosen, not put in its place.
        Bubble.Over(one, SecondsToRead).Object.LocalPosition += new Vector3(0, AboveHat, 0);
    });
}
