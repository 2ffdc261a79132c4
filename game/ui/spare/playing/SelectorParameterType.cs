namespace GameCore.GameModules.AnimationSystem;

public enum SelectorParameterType { Float, Int, Bool, Trigger }
