/*
 * Puts a pooled piece of currency into a slot and credits its amount once someone fetches it.
 * OnCreated loads the record, and OnStarted either hides a single placement that was collected
 * before or spawns the piece and listens to it and to the area. Reach passes the visitor on to the
 * piece, whose first event runs Collect, which credits and saves; its last one runs GiveBack,
 * which returns it to the pool and hides the placement.
 */
namespace GameModules.GameResources;

/// <summary>Something lying in a level that can be picked up, and is remembered.</summary>
public sealed class ResourcePlacement : Component, IKeepsRecord
{
    private SaveData _saveData = null!;
    private IResourceItem? _item;
    private IAudioPlayer? _audioPlayer;
    private IPoolService _poolService = null!;
    private ISaveService _saveService = null!;
    private IGameResourcesService _resourcesService = null!;
    private IAudioService _audioService = null!;

    /// <summary>
    /// Key of the saved record: placements that shared it would share their collected state too.
    /// </summary>
    public required string UniqueID { get; init; }
    public PlacementType Type { get; init; }
    public required CurrencyData Resource { get; init; }
    public PlaceValueNumberInt ResourceAmount { get; init; } = 1;
    public required SceneObject ResourceSlot { get; init; }

    /// <summary>Whoever is admitted here picks it up.</summary>
    public required InteractableArea InteractableArea { get; init; }

    /// <summary>Seen before it is picked up, if it takes more than to be there.</summary>
    public IPrelude? Prelude { get; init; }

    /// <summary>Plays around it until it is picked up.</summary>
    public ParticleEmitter? InteractableVFX { get; init; }

    public AudioData? PlacementLoopAudioData { get; init; }

    [Inject]
    private void Construct(IPoolService poolService, ISaveService saveService, IGameResourcesService resourcesService, IAudioService audioService)
    {
        _poolService = poolService;
        _saveService = saveService;
        _resourcesService = resourcesService;
        _audioService = audioService;
    }

    protected override void OnCreated() => _saveData = _saveService.Load<SaveData>(UniqueID);

    protected override void OnEnabled()
    {
        if (PlacementLoopAudioData != null) _audioPlayer = _audioService.Play(PlacementLoopAudioData, Object.Position);
    }

    protected override void OnStarted()
    {
        if (Type == PlacementType.Single && _saveData.IsCollected)
        {
            Object.Active = false;
            return;
        }
        _item = _poolService.Spawn<IResourceItem>(Resource.ResourceItem!, ResourceSlot);
        // Collect credits what stands on the piece, so the amount is set before anyone can reach
        // it.
        _item.Value = ResourceAmount;
        _item.OnCollected += Collect;
        _item.OnDespawned += GiveBack;
        InteractableArea.OnAreaEnter += Reach;
    }

    protected override void OnDisabled()
    {
        if (_audioPlayer != null) _audioService.Stop(_audioPlayer);
        _audioPlayer = null;
    }

    private void Reach(IInteractionEntity entity)
    {
        if (Prelude == null) _item!.Interact(entity);
        else Prelude.Begin(InteractableArea, () => _item!.Interact(entity));
    }

    private void Collect(IResourceItem item, InteractionEntityType collector)
    {
        // The piece raises this event again on arrival; still listening then would credit 5 as 10.
        item.OnCollected -= Collect;
        InteractableArea.OnAreaEnter -= Reach;
        _resourcesService.AddResource(new(item.CurrencyType, item.Value));
        _saveData.IsCollected = true;
        // Saved at pickup and not on arrival, so leaving during the flight does not bring a single
        // placement back.
        _saveService.Save(UniqueID, _saveData);
        InteractableArea.Hide();
        InteractableVFX?.Stop();
    }

    private void GiveBack(IResourceItem item, InteractionEntityType collector)
    {
        // The piece goes back to a pool and may be used elsewhere, so no handler may stay on it.
        item.OnDespawned -= GiveBack;
        _poolService.Despawn(item.Transform);
        Object.Active = false;
    }

    public enum PlacementType
    {
        Single = 0,

        /// <summary>Is there again whenever its scene is loaded.</summary>
        Infinity = 1,
    }

    /// <summary>
    /// Records are stored under this name, so it stays as it is when the class is moved or renamed.
    /// </summary>
    [StoredAs("GameModules.GameResources.ResourcePlacement+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public bool IsCollected;
    }
}
