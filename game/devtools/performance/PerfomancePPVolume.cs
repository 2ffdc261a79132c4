namespace Kestrum.DeveloperUtilities;

/// <summary>Its scene has effects, which the tester may switch off.</summary>
internal sealed class PerfomancePPVolume : Component
{
    private PerfomanceTester _tester = null!;

    protected override void OnStarted() => _tester.SetupVolume(World.Views.Effects);

    [Inject]
    private void Construct(PerfomanceTester tester) => _tester = tester;
}
