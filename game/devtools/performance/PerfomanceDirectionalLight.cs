namespace Kestrum.DeveloperUtilities;

/// <summary>Its scene has a sun, whose shadows the tester may switch off.</summary>
internal sealed class PerfomanceDirectionalLight : Component
{
    private PerfomanceTester _tester = null!;

    protected override void OnStarted() => _tester.SetupDirectionalLight(World.Views);

    [Inject]
    private void Construct(PerfomanceTester tester) => _tester = tester;
}
