/*
 * Setup places level and bar without a level-up; SetProgress moves on from the values given last.
 * When the level rises, a sequence fills the bar, lets Reach change the number and empty the bar,
 * then fills it to the new progress.
 */
namespace GameCore.UI;

/// <summary>A horse's level, and its way to the next one. For a new level it runs full, the number jumps, and it begins anew.</summary>
public sealed class ExperienceProgressBar : Component
{
    private int _lastLevel;
    /// <summary>
    /// What the level given last needed, so that the full bar before a level-up still shows that
    /// level's numbers.
    /// </summary>
    private long _lastNeedExperience;
    private Tween _levelUpTween, _progressSequence;

    public required SliderProgressBar SliderProgressBar { get; init; }
    public required SceneObject LevelCover { get; init; }
    public required Text LevelText { get; init; }
    public float LevelCoverScaleFactor { get; init; } = 1.1f;
    public float LevelCoverScaleDuration { get; init; } = 0.25f;

    /// <summary>There and back.</summary>
    public Easing LevelCoverScaleEase { get; init; } = new Curve((0, 0), (0.4f, 1), (1, 0));

    /// <summary>The new level is seen now.</summary>
    public event Action? OnLevelReached;

    public void Setup(ExperienceInfo experience, int level)
    {
        Stop();
        SetLevelText(level);
        SliderProgressBar.Setup(experience.Progress);
        SliderProgressBar.SetProgressText(experience.CurrentLevelExperience, experience.NeedLevelExperience);
        _lastLevel = level;
        _lastNeedExperience = experience.NeedLevelExperience;
    }

    public void SetProgress(ExperienceInfo experience, int level)
    {
        // Ends a level-up that is still running; otherwise its last step would later overwrite the
        // new progress with older experience.
        _progressSequence.Finish();
        if (level <= _lastLevel)
        {
            Fill(experience);
            return;
        }
        // If the old level needed 300, this shows 300 of 300. A rise from 3 to 5 also takes a
        // single fill, and the number goes straight to 5.
        SliderProgressBar.SetProgress(1, _lastNeedExperience, _lastNeedExperience);
        _progressSequence = World.Tweens.Sequence()
            .Pause(SliderProgressBar.FillDuration)
            .Call(() => Reach(level))
            .Pause(LevelCoverScaleDuration)
            .Call(() => Fill(experience))
            .Tween.TiedTo(Object);
        // Stored before the sequence has played, so that the next call compares with the level
        // already given, not with the one still on screen.
        _lastLevel = level;
        _lastNeedExperience = experience.NeedLevelExperience;
    }

    /// <summary>A new level that is still to be shown is not.</summary>
    public void Stop() => _progressSequence.Stop();

    public void SetLevelText(int level) => LevelText.Value = $"{level}";

    private void Fill(ExperienceInfo experience) =>
        SliderProgressBar.SetProgress(experience.Progress, experience.CurrentLevelExperience, experience.NeedLevelExperience);

    private void Reach(int level)
    {
        SetLevelText(level);
        SliderProgressBar.Setup(0);
        _levelUpTween.Finish();
        // The default curve peaks at 0.4 of 0.25 seconds: the cover is at 1.1 after 0.1 seconds
        // and back at its starting size at the end.
        _levelUpTween = LevelCover.ScaleTo(LevelCoverScaleFactor, LevelCoverScaleDuration).With(LevelCoverScaleEase);
        OnLevelReached?.Invoke();
    }
}
