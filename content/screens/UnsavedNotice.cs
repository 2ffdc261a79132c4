/*
 * Shows a plate with a reason while the record store is stuck. The template builds the plate
 * switched off, and Show, run on each StuckChanged, picks the words and switches the plate. The
 * component sits on the outer object, so it is not switched off along with the plate.
 */
using Content.Interface;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>Stays in sight for as long as nothing can be stored, and says what the player can do.</summary>
internal sealed class UnsavedNotice : Component
{
    private const string DiskIsFull = "The disk is full. Make some room, and the game saves by itself.";
    private const string IsOvertaken = "You have played elsewhere since, and that game is kept. Close this one and start again to go on there.";
    private const string FolderIsHeld = "Something keeps the game from its folder. Close what may use it, such as a backup.";

    public static readonly Template Template = new("UnsavedNotice", one =>
    {
        var words = Label("", Small.In(White), 3, 0.5f).Size(600, Rectangle.Fit);
        var plate = Column(Hair, Label("Your progress is not being saved", Body.In(White)), words).Named("unsaved");
        plate.Pad(Wide, 16, Wide, 22).At(0.5f, 0, 0, Margin).On(static (brush, box) => brush.Tip(box)).Off();
        one.Full().With(new Canvas { Order = ScreenOrder.Messages }, new Group { CatchesPointer = false });
        one.Add(plate);
        one.Add(new UnsavedNotice { Plate = plate, Words = words.Get<Text>() });
    });

    private RecordStore _records = null!;

    private SceneObject Plate { get; init; } = null!;
    private Text Words { get; init; } = null!;

    protected override void OnCreated() => _records.StuckChanged += Show;

    /// <summary>
    /// The store would otherwise keep a reference to this notice and go on calling Show after its
    /// end.
    /// </summary>
    protected override void OnDestroyed() => _records.StuckChanged -= Show;

    [Inject]
    private void Construct(RecordStore records) => _records = records;

    private void Show()
    {
        // A lack of room is told before an overtaken game, and the held folder is what remains
        // when neither holds. The old words stay once the store is free, for the plate is hidden
        // then.
        if (_records.IsStuck) Words.Value = _records.LacksRoom ? DiskIsFull : _records.IsOvertaken ? IsOvertaken : FolderIsHeld;
        Plate.Active = _records.IsStuck;
    }
}
