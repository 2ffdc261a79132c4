/// <summary>In place of the screen on which helpers are chosen: the basic one comes.</summary>
public sealed class HelperChoice(World world, IMessagingClient messagingClient) : IInitializable
{
    public void Initialize() => messagingClient.Subscribe<SelectAssistantMessage>(Answer, SubscriptionType.Disposable);

    private void Answer(SelectAssistantMessage question) => world.Frame.Post(() =>
    {
        question.OnAssistantSelected(AssistantData.AssistantType.Basic);
        question.OnUIHidden();
    });
}
