namespace GameCore.Gameplay.Breeding;

/// <summary>What a horse's age and activity mean together.</summary>
public static class HorseStates
{
    extension(HorsePersonalSaveData horse)
    {
        /// <summary>A foal that is ready to grow up stays small until the player comes to see it.</summary>
        public GrownStage SeenStage => horse.GrownStage == GrownStage.Grown ? GrownStage.Child : horse.GrownStage;

        /// <summary>The story brought it along, and it stays.</summary>
        public bool IsFamily => (horse.HorseType & (HorseType.Family | HorseType.Mother)) != 0;

        /// <summary>Nobody sells it. Nor does he sell what the shop has given him, which takes no money.</summary>
        public bool StaysForGood => horse.IsFamily || horse.HorseType.HasFlag(HorseType.Purchased);

        /// <summary>A foal of this ranch.</summary>
        public bool IsBornHere => !horse.StaysForGood;

        public bool IsExpected => horse.HorseType.HasFlag(HorseType.Expected);

        /// <summary>The player has seen a foal come, though he may not have greeted it yet.</summary>
        public bool IsBorn => horse.GrownStage > GrownStage.Child;

        /// <summary>The player has met it. Until then a foal waits in its pen, and who was bought is on her way to him.</summary>
        public bool HasArrived => horse is { GrownStage: >= GrownStage.Adult, IsExpected: false };

        /// <summary>Neither ridden nor in the foal pen.</summary>
        public bool IsAtHome => horse is { HasArrived: true, ActivityStatus: ActivityStatus.Stable };

        /// <summary>Not in the foal pen: it may be ridden or sold.</summary>
        public bool IsAvailable => horse is { HasArrived: true, ActivityStatus: not ActivityStatus.Breeding };
    }

    extension(IStableService stable)
    {
        /// <summary>The badge of its age, or else that of what it is doing. Who was bought waits for him like a foal.</summary>
        public IconState? GetStatusIcons(HorsePersonalSaveData horse) =>
            stable.GetStatusIcons(horse.IsExpected ? GrownStage.Grown : horse.GrownStage) ?? stable.GetStatusIcons(horse.ActivityStatus);
    }
}
