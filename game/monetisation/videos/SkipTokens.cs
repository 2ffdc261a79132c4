namespace GameCore.Gameplay.Advertisement;

/// <summary>
/// Whether the player rather sees the pages of the album or spends his skip tokens. He is asked at his first pause after he has spent one and has more,
/// and may change his mind in the settings.
/// </summary>
internal sealed class SkipTokens(
    World world, Outside outside, ISaveService saves, IMessagingClient messages, IGameResourcesService wallet,
    IOfferMoment? moment = null, Template? question = null)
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

    private bool IsToBeAsked => AreSpent && !Data.IsDecided && question != null;

    /// <summary>The button has said what it takes, so nothing comes between that and what it gives.</summary>
    public void Spend()
    {
        wallet.RemoveResource(new(CurrencyType.SkipRv, 1));
        if (IsToBeAsked && moment != null) world.Routines.Start(moment.Await(Ask));
    }

    private void Ask()
    {
        if (IsToBeAsked) outside.Ask<QuestionCard>(question!, wantsPages => AreKept = wantsPages);
    }
}
