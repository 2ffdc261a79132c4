/*
 * Builds a board that stands in the scene, with a header over a cropped list of rows. Add hangs a
 * scaled canvas on the place, makes the header and the empty list, and hands both to a
 * TrackMonitorWUI, which goes to a TrackMonitor bound to the gate. Entry is the template for one
 * row and shares Width and RowHeight with the list, so that rows fit it.
 */
using Content.Interface;
using Content.Tables;
using static Engine.Tree;

namespace Content.Places;

/// <summary>What is written on the piece "track_board": who waits in the yard, and who is served there.</summary>
internal static class TrackBoard
{
    /// <summary>
    /// Sets the monitor's capacity and the list's height alike; PositionVisuals has as many
    /// colours.
    /// </summary>
    private const int Rows = 5;
    private const float UnitsInMetres = 0.005f, Width = 420, RowHeight = 54, Between = 6, Lean = 20;

    private static readonly Vector3 Middle = new(0, 1.9f, 0.1f);
    private static readonly TextStyle Writing = new(36, Theme.Ink, Theme.Ink), Chalk = new(48, Theme.Paper, Theme.Paper);

    private static readonly Template Entry = new("Entry", one =>
    {
        var paper = new Image { IsPlain = true, Radius = 14 };
        var number = Label("", Writing);
        var name = Label("", Writing);
        var content = Box(number.At(0, 0.5f, 16), name.At(0, 0.5f, 56)).Size(Width, RowHeight).With(paper);
        one.Size(Width, RowHeight).At(0.5f, 0).Holding(content);
        one.Add(new TrackPositionUI { Content = content, Background = paper, Number = number.Get<Text>(), FullName = name.Get<Text>() });
    });

    public static void Add(SceneObject place, ActorInteractablePlace gate)
    {
        var face = place.AddChild("Board");
        face.LocalPosition = Middle;
        face.LocalRotation = Angles.Turn(Lean, 180, 0);
        face.LocalScale = new(UnitsInMetres);
        face.With(new Canvas { IsInWorld = true }, new Inscription());
        var header = Label("", Chalk);
        // Five rows of 54 units, each with a gap of 6, make 300, which is 1.5 m at 0.005.
        var list = Box().Size(Width, Rows * (RowHeight + Between)).With(new Crop(), new ListLayoutGroup { Spacing = Between });
        face.Add(Column(Theme.Hair, header, list));
        // The inner Add runs while this initializer is evaluated, so the view is on the face
        // before the monitor.
        face.Add(new TrackMonitor
        {
            BindingInteractablePlace = gate,
            MonitorCapacity = Rows,
            NameGeneratorPreset = Names.Riders,
            MonitorWUI = face.Add(new TrackMonitorWUI
            {
                Header = header.Get<Text>(),
                Title = "Wash yard",
                ListLayoutGroup = list.Get<ListLayoutGroup>(),
                TrackPositionUIPrefab = Entry,
                PositionVisuals = [Theme.Honey.Top, Theme.Blue.Top, Theme.Green.Top, Theme.Plum.Top, Theme.Red.Top],
                OpenVisual = Theme.Paper.WithOpacity(0.12f),
            }),
        });
    }
}
