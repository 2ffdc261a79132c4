/*
 * Two values, of which Male is 0 and so the default.
 */
namespace GameCore.Gameplay.Breeding;

public enum Gender { Male, Female }
