namespace NewUI;

/// <summary>What was won. Each time that it is switched on, the list is empty.</summary>
public sealed class ResultWindow : Component
{
    private readonly List<ResourceRewardPanel> _rewards = [];

    public required BaseButtonUI GetButton { get; init; }
    public required Rectangle RewardHolder { get; init; }

    /// <summary>An object with a <see cref="NewUI.ResourceRewardPanel"/>.</summary>
    public required Template ResourceRewardPanel { get; init; }

    public void SetReward(CurrencyData currency, int count)
    {
        var reward = ResourceRewardPanel.Copy(Object.Container, RewardHolder.Object).Get<ResourceRewardPanel>();
        reward.Initialize(currency, count);
        RewardHolder.Rebuild();
        _rewards.Add(reward);
    }

    /// <summary>What an author has put there was a sample.</summary>
    protected override void OnCreated()
    {
        Object.FindAll(_rewards);
        DestroyRewards();
    }

    protected override void OnDisabled() => DestroyRewards();

    private void DestroyRewards()
    {
        foreach (var reward in _rewards) reward.Object.Destroy();
        _rewards.Clear();
    }
}
