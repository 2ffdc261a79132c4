/*
 * Names the places among which Hud.AddElement looks up an element's panel.
 */
namespace Kestrum.UI;

public enum HudSideType
{
    Up_Left = 0,
    Up_Right = 5,
    Up_Center = 10,
    Middle_Left = 100,
    Middle_Right = 105,
    Down_Left = 200,
    Down_Right = 205,
    TopAngle_Right = 300,
    Top_Right = 305,
}
