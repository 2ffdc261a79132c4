namespace Kestrum.Features.WorldUI;

public sealed class WorldUIService : UIRootElementMono, IWorldUIService
{
    private readonly Dictionary<IWorldUI, Vector3> _places = [];
    private IPoolService _poolService = null!;
    private IDisposable? _following;

    /// <summary>Items hang below it.</summary>
    public SceneObject? Parent { get; init; }

    public IWorldUI Spawn(Template template, Vector3 worldPosition)
    {
        var instance = _poolService.Spawn<IWorldUI>(template, Parent ?? Object);
        _places[instance] = worldPosition;
        Place(instance, worldPosition);
        return instance;
    }

    public void Despawn(IWorldUI instance)
    {
        if (!_places.Remove(instance))
        {
            World.Log.Warning("Couldn't find coroutine for the world UI");
            return;
        }
        _poolService.Despawn(instance.Object);
    }

    protected override void OnEnabled() => _following = World.Frame.On(Phase.Layout, Follow); // after the cameras have moved

    protected override void OnDisabled() => _following?.Dispose();

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    private void Follow()
    {
        foreach (var (instance, place) in _places) Place(instance, place);
    }

    private void Place(IWorldUI instance, Vector3 place)
    {
        if (World.Views.Camera is { } camera)
            instance.RectTransform.Position = UIHelper.ConvertWorldPositionToCanvas(camera, place, Object.Rectangle).AsVector2();
    }
}
