/*
 * Pairs a side with the object that becomes its elements' parent.
 */
namespace Kestrum.UI;

public sealed record HudPanelData(HudSideType HudSideType, SceneObject Parent);
