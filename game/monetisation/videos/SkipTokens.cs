namespace GameCore.Gameplay.Advertisement;

/// <summary>
/// Whether the player rather sees the pages of the album or spends his skip tokens. He is asked the first time that one would be spent, and may change
/// his mind in the settings.
/// </summary>
internal sealed class SkipTokens(
    Outside outside, ISaveService saves, IMessagingClient messages, IGameResourcesService wallet, Template? question = null)
{
    private KeptTokensSaveData Data => field ??= saves.Load<KeptTokensSaveData>(KeptTokensSaveData.Key);

    public bool AreKept
    {
        get => Data.AreKept;
        set
        {
            if (Data.IsDecided && Data.AreKept == value) return;
            (Data.AreKept, Data.IsDecided) = (value, true);
            saves.Save(KeptTokensSaveData.Key, Data);
            messages.Publish(new KeptTokensMessage());
        }
    }

    /// <summary>There is one, and it pays for the next page.</summary>
    public bool AreSpent => !AreKept && wallet.GetCount(CurrencyType.SkipRv) >= 1;

    /// <param name="then">What he decides holds by then.</param>
    public void Decide(Action then)
    {
        if (!AreSpent || Data.IsDecided || question == null)
        {
            then();
            return;
        }
        outside.Ask<QuestionCard>(question, wantsPages =>
        {
            AreKept = wantsPages;
            then();
        });
    }
}
