/*
 * Moves a group's opacity to a target with a tween and reports the end through an operation.
 * Initialize has to run before the other methods, as they use the group unchecked. A tween that
 * runs out completes its operation as a success; an undo goes through AbortAnimation and completes
 * it as failed.
 */
namespace GameCore.UISystem.Animations;

/// <summary>Fades the element's <see cref="Group"/>, also while the game stands still.</summary>
internal sealed class FadeAnimation(float targetFade, float? fromFade, float duration, Ease easing) : IAnimationPlayer
{
    private Group? _group;
    private Tween _transition;
    private ProgressOperationWithUndo? _operation;

    public void Initialize(SceneObject animated) => _group ??= animated.Find<Group>() ?? animated.Add(new Group());

    public IProgressOperationWithUndo PlayAnimation()
    {
        // The callback below captures the local, so a tween completes the operation it was started
        // for.
        var operation = _operation = new ProgressOperationWithUndo();
        operation.SetOperationDescription("Play animation");
        operation.OnUndo += UndoAnimation;
        _transition.Stop();
        if (fromFade is { } from) _group!.Opacity = from;
        _transition = _group!.FadeTo(targetFade, duration).With(easing).InRealTime().OnComplete(() =>
        {
            operation.SetStatus(ProgressStatus.Success);
            operation.CompleteOperation();
        });
        return operation;
    }

    public void AbortAnimation(bool completeAsFailed)
    {
        _transition.Stop();
        var operation = _operation;
        _operation = null;
        // An operation that has already ended is left alone, so it is not completed twice.
        if (!completeAsFailed || operation is not { Status: ProgressStatus.Await }) return;
        operation.SetStatus(ProgressStatus.Failed);
        operation.CompleteOperation();
    }

    public void FinalAnimationState() => _group!.Opacity = targetFade;

    private void UndoAnimation() => AbortAnimation(completeAsFailed: true);
}
