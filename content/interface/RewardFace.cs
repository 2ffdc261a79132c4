using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Interface;

/// <summary>What one of the <see cref="RewardButtons"/> shows and costs. It makes one button, of an object that brings its own name and size.</summary>
public sealed record RewardFace(ButtonType Type, Tone Tone, SceneObject Content, IRewardButtonClickLogicData? Data = null)
{
    /// <param name="placement">Under which it is reported, unless its owner tells it.</param>
    public RewardButtonUI Dress(SceneObject one, string placement = "") =>
        Holding(one, Content).Add(new RewardButtonUI { Type = Type, PlacementName = placement, ClickLogicData = Data });

    /// <summary>A new object that fills the room of a card, and is named after its kind.</summary>
    public RewardButtonUI ForCard(string placement) => Dress(Box().Named($"take_{Type}".ToLowerInvariant()).Full(), placement);

    /// <summary>With a second line, which tells what a press brings.</summary>
    public RewardButtonUI DressWithInfo(SceneObject one, string placement)
    {
        var info = Label("", On(Tone, 34));
        var button = new RewardButtonWithInfoUI { Type = Type, PlacementName = placement, ClickLogicData = Data, InfoText = info.Get<Text>() };
        return Holding(one, Column(0, Content, info)).Add(button);
    }

    private SceneObject Holding(SceneObject one, SceneObject content) => one.GivingWay(Tone, Round).Holding(content.At(0.5f, 0.5f));
}
