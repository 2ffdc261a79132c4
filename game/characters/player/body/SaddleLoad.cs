namespace GameCore.Gameplay;

/// <summary>What the rider carries goes behind the saddle while he rides, and back into his arms afterwards.</summary>
public sealed class SaddleLoad : Component
{
    private const float Seconds = 0.4f;

    private Vector3 _inArms;

    /// <summary>As seen from the rider in the saddle.</summary>
    public required Vector3 BehindSaddle { get; init; }

    protected override void OnCreated() => _inArms = Object.LocalPosition;

    [Inject]
    private void Construct(IMessagingClient messages)
    {
        messages.Subscribe<HorseMountedMessage>(_ => Move(BehindSaddle), SubscriptionType.Disposable);
        messages.Subscribe<HorseDismountMessage>(_ => Move(_inArms), SubscriptionType.Disposable);
        messages.Subscribe<HorseDismountedMessage>(_ => Move(_inArms), SubscriptionType.Disposable); // also when the horse is gone all at once
    }

    private void Move(Vector3 to)
    {
        Object.StopTweens();
        Object.MoveLocalTo(to, Seconds);
    }
}
