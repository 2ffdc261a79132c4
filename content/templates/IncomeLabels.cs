using Content.Interface;
using static Engine.Tree;

namespace Content.Templates;

/// <summary>The "+N" over the rider's hat.</summary>
internal static class IncomeLabels
{
    private const float Height = 2.5f;
    private const float LineWidth = 220, LineHeight = 64;

    private static readonly Template Line = new("Income", one =>
    {
        var icon = Picture(Icon.Coin.Sprite, 56);
        var text = Label("", Theme.On(Theme.Honey, 60));
        var content = Row(Theme.Hair, text, icon);
        one.Size(LineWidth, LineHeight).With(new IncomeIndicatorWUI
        {
            Content = content.Add(new Group()),
            IncomeText = text.Get<Text>(),
            IconIMG = icon.Get<Image>(),
        }).Holding(content);
    });

    public static IncomeLayoutWUI Over(SceneObject rider)
    {
        var labels = Floating.Over(rider, "Income", Height);
        var lines = Column(0).Named("Sums").With(new KeepsInSight(), new Readable { IsSaid = true }); // the numbers of the axe give way to it
        lines.Add(new ClearsForCloseUps()); // and it to the face of the horse that his last blow has set free
        labels.Holding(lines);
        return labels.Add(new IncomeLayoutWUI { Content = lines, IndicatorTemplate = Line });
    }
}
