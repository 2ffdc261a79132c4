namespace GameCore;

/// <summary>How long the famous guest still waits. A press opens her offer.</summary>
public sealed class VipTimerUI : TimerInUI
{
    public const string Id = "VipTimer";

    public required BaseButtonUI Button { get; init; }

    public override void Subscribe()
    {
        base.Subscribe();
        Button.OnClicked += Ask;
    }

    public override void Unsubscribe()
    {
        base.Unsubscribe();
        Button.OnClicked -= Ask;
    }

    private void Ask() => Messages?.Publish(new VipRvInteraction.OpenPopupToVip());
}
