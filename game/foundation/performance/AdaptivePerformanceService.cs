namespace Kestrum.Modules.AdaptivePerformance;

/// <summary>Watches the frame rate in longer and longer stretches, and draws less finely when it is clearly too low. It never goes back up.</summary>
public sealed class AdaptivePerformanceService(World world, ISaveService saveService, SceneLoader sceneLoader) : IAdaptivePerformanceService
{
    private const string SaveKey = "adaptive_performance";
    private const int TargetFPS = 60, SetDownSettingsOffset = 15;

    private static readonly int[] CheckFPSPause = [10, 20, 30]; // seconds; the last one repeats
    private static readonly PresetSettings[] Presets = [new(2, 1), new(1, 0.85f), new(0, 0.7f)];

    private AdaptivePerformanceSaveData _data = new();
    private PresetSettings _preset = Presets[0];

    public event Action<int>? OnQualityChangeEvent;

    public void Initialize()
    {
        _data = saveService.Load<AdaptivePerformanceSaveData>(SaveKey);
        Apply(Presets.MinBy(preset => Math.Abs(preset.QualityLevel - _data.QualitySettings))!);
        if (_data.AutoQualitySettings) world.Routines.Start(Watch());
    }

    private IEnumerator<Wait> Watch()
    {
        for (var check = 0; ; check++)
        {
            var (frames, seconds) = (0, 0.0);
            for (var end = world.Clock.RealTime + CheckFPSPause[Math.Min(check, CheckFPSPause.Length - 1)]; world.Clock.RealTime < end;)
            {
                yield return Wait.Frame;
                if (sceneLoader.LoadingState != LoadingState.FullLoaded) continue; // a scene that loads tells nothing
                (frames, seconds) = (frames + 1, seconds + world.Clock.RealDelta);
            }
            if (seconds > 0 && frames / seconds < TargetFPS - SetDownSettingsOffset) StepDown();
        }
    }

    private void StepDown()
    {
        if (Array.Find(Presets, preset => preset.QualityLevel < _preset.QualityLevel) is not { } lower) return;
        Apply(lower);
        _data.QualitySettings = lower.QualityLevel;
        saveService.Save(SaveKey, _data);
        OnQualityChangeEvent?.Invoke(lower.QualityLevel);
    }

    private void Apply(PresetSettings preset)
    {
        _preset = preset;
        world.Views.Sharpness = preset.ScreenResolutionPercent;
    }
}
