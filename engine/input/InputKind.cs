/*
 * Input.Advance picks by kind which state changes; Text changes none.
 */
namespace Engine;

public enum InputKind { PointerMoved, PointerDown, PointerUp, Wheel, KeyDown, KeyUp, Text, Stick }
