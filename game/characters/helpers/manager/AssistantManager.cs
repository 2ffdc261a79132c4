namespace GameCore.Gameplay.AI;

/// <summary>Makes her rounds of the places where helpers work, watches one of them, and has something to say about it.</summary>
public sealed class AssistantManager : Assistant<AssistantManagerContext>
{
    private SpeechBubbleWUI _speechBubble = null!;

    public required DialogData SpeechData { get; init; }

    /// <summary>Where she is going, or standing.</summary>
    public AssistantWorkplaceVolume? TargetWorkplace { get; set; }

    /// <summary>The place there whose helpers she watches.</summary>
    public ActorInteractablePlace? TargetInteractablePlace { get; set; }

    protected override void BeginWork()
    {
        _speechBubble.ChangeSpeech(SpeechData);
        _speechBubble.HideImmediately();
        Enter<SearchingPlaceAssistantManagerState>();
    }

    [Inject]
    private void Construct(SpeechBubbleWUI speechBubble) => _speechBubble = speechBubble;
}
