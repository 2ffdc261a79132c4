/*
 * Turns income, a new level, a find or a change of tool into what is seen on the player: an income
 * display, pooled effects and the animator's attack number. Construct has to store the services
 * before StartFeedback hooks up the handlers, and OnDestroyed takes the same ones off again. Root
 * motion from the animator also moves his object here.
 */
namespace GameCore.Gameplay;

// What is seen over and around him when something happens to him.
public sealed partial class Player
{
    private const float EffectSeconds = 5;

    private IPlayerLevelService _levelService = null!;
    private IToolService _toolService = null!;
    private IMessagingClient _messagingClient = null!;

    public IncomeLayoutWUI? IncomeLayout { get; init; }
    public Template? LevelUpEffect { get; init; }

    protected override void OnDestroyed()
    {
        _messagingClient.Unsubscribe<ResourceUpdateMessage>(ShowIncome);
        _messagingClient.Unsubscribe<CollectRvPlacementMessage>(ShowFind);
        // Delegates match by target and method, so this needs the same Animator instance that
        // StartFeedback used.
        _toolService.OnToolChanged -= Animator.SetAttackNumber;
        _levelService.OnLevelUp -= ShowLevelUp;
        Animator.OnRootMove -= FollowRoot;
    }

    [Inject]
    private void Construct(IPlayerLevelService levelService, IToolService toolService, IMessagingClient messagingClient)
    {
        _levelService = levelService;
        _toolService = toolService;
        _messagingClient = messagingClient;
    }

    private void StartFeedback()
    {
        Animator.SetAttackNumber(Math.Min(_toolService.GetLevel(), 0));
        _messagingClient.Subscribe<ResourceUpdateMessage>(ShowIncome, SubscriptionType.Disposable);
        _messagingClient.Subscribe<CollectRvPlacementMessage>(ShowFind, SubscriptionType.Disposable);
        _toolService.OnToolChanged += Animator.SetAttackNumber;
        _levelService.OnLevelUp += ShowLevelUp;
        Animator.OnRootMove += FollowRoot;
    }

    private void ShowIncome(ResourceUpdateMessage change)
    {
        // Spending, a change of zero and the income of others show nothing: +5 for the player is
        // passed on, -5 is not.
        if (change.ChangeAmount > 0 && change.EntityType == InteractionEntityType.Player) IncomeLayout?.UpdateIncome(change.ResourceType, change.ChangeAmount);
    }

    private void ShowLevelUp(int level)
    {
        if (LevelUpEffect != null) PlayEffect(LevelUpEffect, Vector3.UnitY);
    }

    private void ShowFind(CollectRvPlacementMessage find) => PlayEffect(find.CollectVFXTemplate, default);

    /// <summary>
    /// The offset follows the world's axes, not his rotation: at (2, 0, 3) a level-up plays at (2,
    /// 1, 3), a find at his very position.
    /// </summary>
    private void PlayEffect(Template effect, Vector3 above) =>
        _poolService.SpawnAndDespawnInTime(effect, EffectSeconds, Object.Position + above, Object.Rotation, Object);

    private void FollowRoot(Vector3 position, Quaternion rotation) => Object.Place(position, rotation);
}
