using AssistantType = GameCore.Gameplay.AI.AssistantData.AssistantType;

namespace GameCore.Gameplay.AI;

/// <summary>A place at which a helper is hired. Who was hired comes back at every start.</summary>
public sealed class AssistantSpawner : Component, IPlaceBuilder, IKeepsRecord
{
    private SaveData _saveData = new();
    private ISaveService _saveService = null!;
    private IStarService _starService = null!;
    private IMessagingClient _messagingClient = null!;

    public required string UniqueID { get; init; }
    public int Stars { get; init; }
    public required AssistantFactory AssistantFactory { get; init; }

    public bool IsPlaced => _saveData.IsPurchased;

    public int Level => 1;

    public event PlaceBuilderEventHandler? OnPlaced;
    public event PlaceBuilderEventHandler? OnPlacedImmediately;

    /// <summary>He is paid for, and the cards are about to come up.</summary>
    public event Action? OnAsking;

    public void Initialize()
    {
        _saveData = _saveService.Load<SaveData>(UniqueID);
        if (!IsPlaced) return;
        if (_saveData.IsAsking)
        {
            World.Routines.Start(AskAgain(), Object);
            return;
        }
        AssistantFactory.Create(_saveData.Type);
        OnPlacedImmediately?.Invoke(this, new(Level));
    }

    /// <summary>Lets the player choose.</summary>
    public void Build()
    {
        Save(AssistantType.Basic, isAsking: true);
        Ask();
    }

    /// <summary>Without asking.</summary>
    public void Build(AssistantType type)
    {
        Choose(type);
        Come();
    }

    /// <summary>The game was closed over the cards. They come as soon as there are screens.</summary>
    private IEnumerator<Wait> AskAgain()
    {
        yield return Wait.Frame;
        Ask();
    }

    private void Ask()
    {
        OnAsking?.Invoke();
        _messagingClient.Publish(new SelectAssistantMessage(Find(AssistantType.Basic), Find(AssistantType.RV), Choose, Come));
    }

    private AssistantData Find(AssistantType type) => AssistantFactory.AssistantsData.First(one => one.Type == type);

    private void Choose(AssistantType type)
    {
        Save(type, isAsking: false);
        _starService.Collect(Stars, Object);
    }

    private void Come()
    {
        AssistantFactory.Create(_saveData.Type);
        OnPlaced?.Invoke(this, new(Level));
    }

    private void Save(AssistantType type, bool isAsking)
    {
        _saveData.IsPurchased = true;
        _saveData.Type = type;
        _saveData.IsAsking = isAsking;
        _saveService.Save(UniqueID, _saveData);
    }

    [Inject]
    private void Construct(ISaveService saveService, IStarService starService, IMessagingClient messagingClient)
    {
        _saveService = saveService;
        _starService = starService;
        _messagingClient = messagingClient;
    }

    [StoredAs("GameCore.Gameplay.AI.AssistantSpawner+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public bool IsPurchased;
        public AssistantType Type;

        /// <summary>It is paid for, but its stars come with the choice.</summary>
        public bool IsAsking;
    }
}
