namespace Kestrum.Core.Input;

public enum SwipeDirection { None, Up, Down, Left, Right, UpRight, UpLeft, DownRight, DownLeft }
