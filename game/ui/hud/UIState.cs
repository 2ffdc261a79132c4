/*
 * Lists where a panel stands; a default value reads as Shown.
 */
namespace Kestrum.UI;

public enum UIState { Shown, Hidden, Transition, Uninitialized }
