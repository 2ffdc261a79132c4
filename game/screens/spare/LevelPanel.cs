/*
 * Writes the level label at each enabling; a scene change while it stays enabled does not alter
 * the text.
 */
namespace NewUI;

public sealed class LevelPanel : Component
{
    private ILevelsService _levelsService = null!;

    public required Text Text { get; init; }

    protected override void OnEnabled() => Text.Value = $"LEVEL {_levelsService.ActiveScene}";

    [Inject]
    private void Construct(ILevelsService levelsService) => _levelsService = levelsService;
}
