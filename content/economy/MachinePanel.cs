using Content.Interface;
using Content.Templates;
using static Engine.Tree;

namespace Content.Economy;

/// <summary>
/// Floats over a machine that works: what goes in and comes out piece by piece, how much is left and how long that takes, and a line of news.
/// It is gone while the rider speaks.
/// </summary>
internal static class MachinePanel
{
    private const float Size = 0.82f; // of a price, which asks for something

    public static ResourceConverterWUI Over(SceneObject machine, float height)
    {
        var input = Picture(Icon.Wood.Sprite, 60);
        var output = Picture(Icon.Plank.Sprite, 60);
        var count = Label("0", Theme.Lead);
        var time = Label("", Theme.Small).Named("machine_time");
        var news = Label("", Theme.Body).Named("machine_news");
        var arrow = Picture(Icon.Arrow.Sprite, 34);
        arrow.Get<Image>().Color = Theme.Soft;
        var bar = new Image { IsPlain = true, Color = Theme.Green.Bottom, Radius = 9, FillWay = FillWay.FromLeft };
        var panel = Floating.Over(machine, "Work", height, isInFront: true, Size);
        panel.Holding(Column(2,
            Row(Theme.Tight, input, count, arrow, output),
            Box(Box().Size(Rectangle.Fill, 18).With(bar)).Size(230, 18).InHole(),
            Row(Theme.Tight, Label("all in", Theme.Small), time),
            news).Pad(24, 8, 24, 8).OnPlate().With(new ShyPlate { Weight = PlateWeight.Machine }, new KeepsInSight()));
        return panel.Add(new ResourceConverterWUI
        {
            InputIcon = input.Get<Image>(),
            OutputIcon = output.Get<Image>(),
            CountText = count.Get<Text>(),
            TimeText = time.Get<Text>(),
            News = news.Get<Text>(),
            ProgressBar = bar,
        });
    }
}
