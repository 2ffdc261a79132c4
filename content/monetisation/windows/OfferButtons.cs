using Content.Interface;

namespace Content.Monetisation;

/// <summary>The buttons of offer windows. Each is named after what it costs.</summary>
internal static class OfferButtons
{
    private const float Tall = 112, Low = 92, Letters = 50;

    private static readonly Movement Breath = Motions.Pulse with { Scale = 1.025f }; // they are wide, and would leave their card

    public static Template Get { get; } = Free("Take it, it's free!");

    public static Template Continue { get; } = new("continue", one => Dress(one, Low, RewardButtons.Continue("No, thanks")));

    public static Template Video { get; } = new("watch", static one => Dress(one, Tall, RewardButtons.Video("Yes, please!", Letters)).Swings(Breath));

    public static Template Payment { get; } = new("pay", one => Dress(one, Tall, RewardButtons.Store(Letters)));

    /// <summary>Only what costs nothing is taken by a key.</summary>
    public static Template Free(string words) => new("get", one => Dress(one, Tall, RewardButtons.Free(words, Letters)).Swings(Breath).Confirming());

    public static Template Gems(int price) => new("gems", one => Dress(one, Low, RewardButtons.Gems(price)));

    private static SceneObject Dress(SceneObject one, float height, RewardFace face) => face.Dress(one.Size(Rectangle.Fill, height)).Object;
}
