namespace Content.Helpers;

/// <summary>Whoever asks for Biscuit sees what he has collected so far, for as long as the camera is with him.</summary>
internal sealed class BiscuitsSum(SceneObject sign) : Component
{
    private const float Stays = 3.5f; // seconds

    private IMessagingClient _messages = null!;
    private Routine _leaving;

    protected override void OnCreated() => _messages.Subscribe<OnCameraFocusOnPonyMessage>(Show, SubscriptionType.Disposable);

    protected override void OnDestroyed() => _messages.Unsubscribe<OnCameraFocusOnPonyMessage>(Show);

    [Inject]
    private void Construct(IMessagingClient messages) => _messages = messages;

    private void Show(OnCameraFocusOnPonyMessage message)
    {
        sign.Active = true;
        World.Routines.Replace(ref _leaving, Leave(), Object);
    }

    private IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(Stays);
        sign.Active = false;
    }
}
