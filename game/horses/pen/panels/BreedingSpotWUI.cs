/*
 * Runs what floats over a pen: the timer, the stages of growth and the button that skips the wait.
 * The states of the pen call its methods, and a press goes back to them through
 * OnSkipButtonPressed. The stages begin below the timer, slide into its place when growth is
 * complete, and are put back once they are hidden. The skip button is spawned when it is offered
 * and despawned after its way out, so at most one exists at a time.
 */
namespace GameCore.UI;

public sealed class BreedingSpotWUI : Component, IBreedingSpotWUI
{
    private IBreedingService _breeding = null!;
    private IGrowingService _growing = null!;
    private IWorldUIService _worldUI = null!;
    private RewardButtonUI? _skipButtonInstance;
    private Vector2 _breedingStageStartPosition;
    /// <summary>
    /// Set from the start of the button's way out until it is despawned. The instance stays set for
    /// that time too, so this alone tells a leaving button from one that can still be pressed.
    /// </summary>
    private bool _isSkipButtonLeaving;
    private Tween _stageMove;

    public string BreedingTitle { get; init; } = "Breeding";
    public string GrowingTitle { get; init; } = "Growing";
    public required BreedingTimerUI BreedingTimer { get; init; }

    /// <summary>Stands below the timer, and takes its place when there is none.</summary>
    public required BreedingStageUI BreedingStage { get; init; }

    public required SceneObject SkipButtonPosition { get; init; }

    /// <summary>While the player is still learning.</summary>
    public required Template SkipButtonTemplateFree { get; init; }

    public required Template SkipButtonTemplateRV { get; init; }
    public float BreedingStageOffsetDuration { get; init; } = 0.3f;
    public Easing BreedingStageOffsetEase { get; init; } = Ease.OutBack;

    public SceneObject? SkipButton => _skipButtonInstance?.Object;

    private Rectangle StageRectangle => BreedingStage.Object.Rectangle;

    public event Action? OnSkipButtonShowed, OnSkipButtonPressed, OnSkipButtonClosed;

    public void ShowBreedingUI(SavableTimer timer) => ShowTimer(timer, BreedingTitle);

    public void HideBreedingUI() => BreedingTimer.Hide();

    /// <summary>
    /// Expects the stages at their start position, where OnCreated found them and to which
    /// HideGrowingUI returns them.
    /// </summary>
    public void ShowGrowingUI(SavableTimer timer, GrownStage stage)
    {
        ShowTimer(timer, GrowingTitle);
        BreedingStage.Setup(stage);
        BreedingStage.Show();
    }

    /// <summary>The stages alone, for a growth that nobody has to wait for.</summary>
    public void ShowStages(GrownStage stage)
    {
        StageRectangle.Position = default;
        BreedingStage.Setup(stage);
        BreedingStage.Show();
    }

    public void UpdateGrowingUI(GrownStage completed, GrownStage current) => BreedingStage.StartStage(completed, current);

    /// <summary>
    /// Complete has to follow Setup, as both write the same text and Setup would put the name of
    /// the stage over it. The slide waits for Show to answer: at once if the stages are there
    /// already, otherwise after their way in.
    /// </summary>
    public void ShowCompleteGrowingUI(GrownStage stage)
    {
        BreedingTimer.Hide();
        BreedingStage.Setup(stage);
        BreedingStage.Complete();
        BreedingStage.Show(() =>
        {
            _stageMove.Stop();
            _stageMove = StageRectangle.PositionTo(default, BreedingStageOffsetDuration).With(BreedingStageOffsetEase);
        });
    }

    /// <summary>
    /// The position is reset only after the fade, so that nobody sees the stages jump back down. If
    /// they are hidden already, it is reset at once.
    /// </summary>
    public void HideGrowingUI() => BreedingStage.Hide(() =>
    {
        _stageMove.Stop();
        StageRectangle.Position = _breedingStageStartPosition;
    });

    /// <summary>Nothing happens while one is there, even on its way out.</summary>
    public void ShowSkipButton(string placementName)
    {
        if (_skipButtonInstance != null) return;
        // Both tutorials have to be completed before the other template is used; one that is still
        // open is enough for the free button.
        var template = _breeding.IsTutorialCompleted() && _growing.IsTutorialCompleted() ? SkipButtonTemplateRV : SkipButtonTemplateFree;
        var button = _skipButtonInstance = (RewardButtonUI)_worldUI.Spawn(template, SkipButtonPosition.Position);
        button.PlacementName = placementName;
        button.Initialize();
        button.Show();
        OnSkipButtonShowed?.Invoke();
        button.OnRewardClicked += TellPress;
    }

    public void HideSkipButton()
    {
        // The rider's leaving and the exit of a state may both ask for this. Without the flag a
        // second call would hide and despawn the same button again.
        if (_skipButtonInstance is not { } button || _isSkipButtonLeaving) return;
        _isSkipButtonLeaving = true;
        button.OnRewardClicked -= TellPress;
        button.AddInteractableBlock(this); // nobody is to pay for a skip that is not heard any more
        button.Hide(() =>
        {
            button.RemoveInteractableBlock(this);
            _worldUI.Despawn(button);
            _skipButtonInstance = null;
            _isSkipButtonLeaving = false;
            OnSkipButtonClosed?.Invoke();
        });
    }

    protected override void OnCreated()
    {
        _breedingStageStartPosition = StageRectangle.Position;
        BreedingTimer.HideImmediately();
        BreedingStage.HideImmediately();
    }

    [Inject]
    private void Construct(IBreedingService breeding, IGrowingService growing, IWorldUIService worldUI)
    {
        _breeding = breeding;
        _growing = growing;
        _worldUI = worldUI;
    }

    /// <summary>
    /// The timer is set before the panel is shown. A panel that is up already does not slide in
    /// again and just goes on with the new title and time.
    /// </summary>
    private void ShowTimer(SavableTimer timer, string title)
    {
        BreedingTimer.SetTimer(timer, title);
        BreedingTimer.Show();
    }

    private void TellPress(ButtonType paidWith) => OnSkipButtonPressed?.Invoke();
}
