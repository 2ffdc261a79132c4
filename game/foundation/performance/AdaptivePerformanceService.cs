namespace Kestrum.Modules.AdaptivePerformance;

/// <summary>
/// Watches the frame rate in longer and longer stretches. When it is clearly too low, the next level of quality is tried, and stays if
/// the game is quicker with it. While one plays it never goes back up. But what has kept a machine busy for a minute must not spoil the
/// picture for good, so after a step down a later start looks whether the level above is quick enough by now, until it once is not.
/// </summary>
internal sealed class AdaptivePerformanceService(World world, ISaveService saveService, SceneLoader sceneLoader) : IAdaptivePerformanceService
{
    private const string SaveKey = "adaptive_performance", TrialKey = "adaptive_performance_trial";
    private const int TargetFPS = 60, SetDownSettingsOffset = 15, QuickEnough = TargetFPS - SetDownSettingsOffset;
    private const float Settling = 0.5f, Trial = 2; // seconds: the first pictures of another level take longer
    private const float Quicker = 1.2f;
    private const int Patience = 10; // stretches until levels that were of no use are tried again

    private static readonly int[] CheckFPSPause = [10, 20, 30]; // seconds; the last one repeats
    private static readonly PresetSettings[] Presets = [new(2), new(1), new(0)];

    private AdaptivePerformanceSaveData _data = new();
    private QualityTrialSaveData _trial = new();
    private PresetSettings _preset = Presets[0];
    private Routine _watch;
    private int _frames;
    private float _rates;

    public event Action<int>? OnQualityChangeEvent;

    /// <summary>Neither a pause, nor a scene that loads, nor a world or window that nobody sees shows how quick the machine is.</summary>
    private bool IsTelling =>
        world.Clock.Delta > 0 && !world.Views.IsCovered && world.Presence.IsWatched && sceneLoader.LoadingState == LoadingState.FullLoaded;

    /// <summary>Not a number if no frame was telling.</summary>
    private float Average => _rates / _frames;

    public void Initialize()
    {
        _data = saveService.Load<AdaptivePerformanceSaveData>(SaveKey);
        _trial = saveService.Load<QualityTrialSaveData>(TrialKey);
        var level = Math.Clamp(_data.QualitySettings, Presets[^1].QualityLevel, Presets[0].QualityLevel);
        Apply(Presets.MinBy(preset => Math.Abs(preset.QualityLevel - level))!);
        if (_data.AutoQualitySettings) EnableAutoSettings();
    }

    public void EnableAutoSettings() => world.Routines.Replace(ref _watch, Watch());

    public void DisableAutoSettings() => _watch.Stop();

    private IEnumerator<Wait> Watch()
    {
        var nextTrial = 0;
        PresetSettings? risen = null;
        for (var check = 0; ; check++)
        {
            Forget();
            for (var end = In(CheckFPSPause[Math.Min(check, CheckFPSPause.Length - 1)]); world.Clock.Time < end; Sample()) yield return Wait.Frame;
            var (own, average) = (_preset, Average);
            if (average < QuickEnough && check >= nextTrial)
            {
                foreach (var lower in Presets)
                {
                    if (lower.QualityLevel >= own.QualityLevel || !lower.IsAutoChange) continue;
                    foreach (var wait in Try(lower)) yield return wait;
                    if (Average > average * Quicker) break;
                    Apply(own);
                }
                if (_preset == own) nextTrial = check + Patience;
                else SetTriedInVain(own == risen);
            }
            else if (check == 0 && average >= QuickEnough && !_trial.IsAboveTriedInVain && FindAbove(own) is { } above)
            {
                foreach (var wait in Try(above)) yield return wait;
                if (Average >= QuickEnough) risen = above;
                else
                {
                    Apply(own);
                    SetTriedInVain(true);
                }
            }
            if (_preset != own) OnQualityChangeEvent?.Invoke(_preset.QualityLevel);
            _data.QualitySettings = _preset.QualityLevel;
            saveService.Save(SaveKey, _data);
        }
    }

    private void SetTriedInVain(bool value)
    {
        _trial.IsAboveTriedInVain = value;
        saveService.Save(TrialKey, _trial);
    }

    /// <summary>On its own, so that the frames of a stretch leave no garbage.</summary>
    private static PresetSettings? FindAbove(PresetSettings own) => Array.FindLast(Presets, preset => preset.QualityLevel > own.QualityLevel);

    private IEnumerable<Wait> Try(PresetSettings preset)
    {
        Apply(preset);
        yield return Wait.Seconds(Settling);
        Forget();
        for (var end = In(Trial); world.Clock.Time < end; Sample()) yield return Wait.Frame;
    }

    private double In(float seconds) => world.Clock.Time + seconds;

    private void Forget() => (_frames, _rates) = (0, 0);

    private void Sample()
    {
        if (!IsTelling) return;
        _frames++;
        _rates += 1 / world.Clock.RealDelta;
    }

    private void Apply(PresetSettings preset)
    {
        _preset = preset;
        world.Views.Quality = Quality.Levels[preset.QualityLevel];
    }
}
