/*
 * Lets an element name its side and receive the matching parent.
 */
namespace Kestrum.UI;

public interface IHudElement
{
    HudSideType HudSideType { get; }

    void SetParent(SceneObject side);
}
