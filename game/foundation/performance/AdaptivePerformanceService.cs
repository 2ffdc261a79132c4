namespace Kestrum.Modules.AdaptivePerformance;

/// <summary>Watches the frame rate in longer and longer stretches, and draws less finely when it is clearly too low. It never goes back up.</summary>
internal sealed class AdaptivePerformanceService(World world, ISaveService saveService, SceneLoader sceneLoader) : IAdaptivePerformanceService
{
    private const string SaveKey = "adaptive_performance";
    private const int TargetFPS = 60, SetDownSettingsOffset = 15;

    private static readonly int[] CheckFPSPause = [10, 20, 30]; // seconds; the last one repeats
    private static readonly PresetSettings[] Presets = [new(2), new(1), new(0)];

    private AdaptivePerformanceSaveData _data = new();
    private PresetSettings _preset = Presets[0];
    private Routine _watch;

    public event Action<int>? OnQualityChangeEvent;

    public void Initialize()
    {
        _data = saveService.Load<AdaptivePerformanceSaveData>(SaveKey);
        var level = Math.Clamp(_data.QualitySettings, Presets[^1].QualityLevel, Presets[0].QualityLevel);
        Apply(Presets.MinBy(preset => Math.Abs(preset.QualityLevel - level))!);
        if (_data.AutoQualitySettings) EnableAutoSettings();
    }

    /// <summary>Neither a pause, nor a scene that loads, nor a window that nobody sees shows how quick the machine is.</summary>
    private bool IsTelling => world.Clock.Delta > 0 && world.Presence.IsWatched && sceneLoader.LoadingState == LoadingState.FullLoaded;

    public void EnableAutoSettings() => world.Routines.Replace(ref _watch, Watch());

    public void DisableAutoSettings() => _watch.Stop();

    private IEnumerator<Wait> Watch()
    {
        for (var check = 0; ; check++)
        {
            var frames = 0;
            var rates = 0f;
            for (var end = world.Clock.Time + CheckFPSPause[Math.Min(check, CheckFPSPause.Length - 1)]; world.Clock.Time < end;)
            {
                yield return Wait.Frame;
                if (!IsTelling) continue;
                frames++;
                rates += 1 / world.Clock.RealDelta;
            }
            if (frames > 0 && rates / frames < TargetFPS - SetDownSettingsOffset) StepDown();
            _data.QualitySettings = _preset.QualityLevel;
            saveService.Save(SaveKey, _data);
        }
    }

    private void StepDown()
    {
        if (Array.Find(Presets, preset => preset.QualityLevel < _preset.QualityLevel && preset.IsAutoChange) is not { } lower) return;
        Apply(lower);
        OnQualityChangeEvent?.Invoke(lower.QualityLevel);
    }

    private void Apply(PresetSettings preset)
    {
        _preset = preset;
        world.Views.Quality = Quality.Levels[preset.QualityLevel];
    }
}
