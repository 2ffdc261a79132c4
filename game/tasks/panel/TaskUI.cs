/*
 * Shows the running mission and plays its entrance, exit and celebration. Initialize comes first:
 * it notes the resting place, hides the content and listens to the button. SetupPreview then fills
 * the panel for a mission, Show brings it in, the progress methods keep it current, and Complete
 * and Hide end it. What Complete changes is put back by the next SetupPreview and Show, so both
 * are needed before the panel serves again.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>The mission panel of the HUD. It cannot be seen while no mission runs.</summary>
public sealed class TaskUI : Component, ITaskUI
{
    /// <summary>
    /// Noted once in Initialize. Show leads back to it, so the starting offsets of several
    /// entrances do not add up.
    /// </summary>
    private Vector2 _originAnchoredPosition;
    /// <summary>
    /// Two of them, so that a celebration does not break off a running Show or Hide.
    /// </summary>
    private Tween _animation, _completion;

    /// <summary>All of it that can be seen.</summary>
    public required Group Content { get; init; }
    public required Image Icon { get; init; }
    public required Text Description { get; init; }
    public required Text TaskNumber { get; init; }

    /// <summary>On which the number stands.</summary>
    public required SceneObject NumberTag { get; init; }

    /// <summary>Says that a press shows the way.</summary>
    public required SceneObject Magnifier { get; init; }
    public required BaseButtonUI ShowTaskButton { get; init; }
    public required SliderProgressBar TaskProgressBar { get; init; }
    public required TaskResourcesProgressBar ResourceProgressBar { get; init; }

    /// <summary>There while a price cannot be paid. It tells why the arrow leads elsewhere.</summary>
    public SceneObject? LackNotice { get; init; }

    /// <summary>Above the bar of a mission that has them.</summary>
    public SceneObject? RarityMarks { get; init; }

    /// <summary>Appears for the celebration.</summary>
    public SceneObject? CompleteVFX { get; init; }
    public TaskUIAnimationData AnimationPreset { get; init; } = new();

    public event Action? OnShowTaskClicked;

    private Rectangle Panel => Object.Rectangle;

    public void Initialize()
    {
        // Read before the first Show moves the panel, or the offset place would pass for the
        // resting one.
        _originAnchoredPosition = Panel.Position;
        Content.Opacity = 0;
        CompleteVFX?.Active = false;
        ShowTaskButton.Initialize();
        ShowTaskButton.OnClicked += Click;
    }

    public void SetupPreview(TaskConfig taskData, int taskNumber, bool isShowResources, bool isShowMagnifier)
    {
        Icon.Sprite = taskData.Icon;
        Description.Value = taskData.Description;
        TaskNumber.Value = $"Mission {taskNumber}";
        ResourceProgressBar.Clear();
        ResourceProgressBar.Object.Active = isShowResources;
        RarityMarks?.Active = taskData.HasRarityMarks;
        NumberTag.Active = taskData.IsNumbered;
        // Stays off until UpdateResourcesProgress finds a cost that remains.
        LackNotice?.Active = false;
        // Complete has shrunk it, and by default to nothing, so switching it on alone would not
        // make it visible.
        Magnifier.LocalScale = Vector3.One;
        Magnifier.Active = isShowMagnifier;
        // Also lifts the block that Complete has set. Without a magnifier the button stays
        // blocked.
        Respond(isShowMagnifier);
    }

    /// <summary>
    /// The count stops at the maximum: 7 of 5 is written as 5 of 5.
    /// </summary>
    public void SetupProgress(int currentProgress, int maxProgress) =>
        TaskProgressBar.Setup(Share(currentProgress, maxProgress), Math.Min(currentProgress, maxProgress), maxProgress);

    public Wait SetProgress(int currentProgress, int maxProgress) =>
        TaskProgressBar.SetProgress(Share(currentProgress, maxProgress), Math.Min(currentProgress, maxProgress), maxProgress).UntilEnd();

    public void UpdateResourcesProgress(List<TaskResource>? resources)
    {
        ResourceProgressBar.UpdateResources(resources);
        // Null says nothing about a price, so the notice stays as it was.
        if (resources != null) LackNotice?.Active = resources.Exists(static resource => resource.RemainCost > 0);
    }

    /// <summary>
    /// Comes in two steps. First the content scales from start to middle while it fades in, then
    /// the panel moves to its resting place while the content takes its end scale. By default the
    /// scale goes from 2.5 to 1.5 to 1.
    /// </summary>
    public Wait Show()
    {
        var preset = AnimationPreset;
        var content = Content.Object;
        // An unfinished Show or Hide would pull at the same scale and opacity.
        _animation.Stop();
        CompleteVFX?.Active = false;
        // Counted from where the panel is now. After an entrance that was cut short this may be
        // lower than usual, but the last step still ends at the noted place.
        Panel.Position -= new Vector2(0, preset.ShowStartVerticalOffset);
        return (_animation = World.Tweens.Sequence()
            .Append(content.ScaleTo(preset.ShowMiddleScale, preset.ShowMiddleScaleDuration)
                .From(new Vector3(preset.ShowStartScale))
                .With(preset.ShowMiddleScaleEase))
            .Join(Content.FadeTo(preset.ShowMiddleOpacity, preset.ShowMiddleOpacityDuration).From(preset.ShowStartOpacity))
            .Append(Panel.PositionTo(_originAnchoredPosition, preset.ShowEndDuration).With(preset.ShowEndMoveEase))
            .Join(content.ScaleTo(preset.ShowEndScale, preset.ShowEndDuration).With(preset.ShowEndScaleEase))).UntilEnd();
    }

    /// <summary>
    /// Scales and fades the content together and leaves the panel's position alone.
    /// </summary>
    public Wait Hide()
    {
        var preset = AnimationPreset;
        _animation.Stop();
        return (_animation = World.Tweens.Sequence()
            .Append(Content.Object.ScaleTo(preset.HideScale, preset.HideScaleDuration).With(preset.HideScaleEase))
            .Join(Content.FadeTo(preset.HideOpacity, preset.HideOpacityDuration))).UntilEnd();
    }

    public Wait Complete()
    {
        var preset = AnimationPreset;
        _completion.Stop();
        // No press should lead to a target that is done; the button stays blocked until
        // SetupPreview decides anew.
        Respond(false);
        CompleteVFX?.Active = true;
        // Both parts run side by side: the magnifier shrinks and is then switched off, while the
        // bar swells and returns. The two loops of the Yoyo are the way there and the way back.
        return (_completion = World.Tweens.Sequence()
            .Append(Magnifier.ScaleTo(preset.MagnifierScale, preset.MagnifierScaleDuration)
                .With(preset.MagnifierScaleEase)
                .OnComplete(() => Magnifier.Active = false))
            .Join(TaskProgressBar.Object.ScaleTo(preset.ProgressBarScale, preset.ProgressBarDuration).From(new Vector3(preset.ProgressBarStartScale))
                .With(preset.ProgressBarEase).Loop(2, LoopType.Yoyo))).UntilEnd();
    }

    /// <summary>
    /// Takes back the subscription made in Initialize, so the button does not keep calling a
    /// destroyed panel.
    /// </summary>
    protected override void OnDestroyed() => ShowTaskButton.OnClicked -= Click;

    /// <summary>
    /// 3 of 4 gives 0.75. A maximum of 0 or less counts as full, which also avoids a division by
    /// zero.
    /// </summary>
    private static float Share(int current, int max) => max <= 0 ? 1 : (float)current / max;

    private void Click() => OnShowTaskClicked?.Invoke();

    private void Respond(bool responds) => ShowTaskButton.SetInteractableBlock(this, isBlocked: !responds);
}
