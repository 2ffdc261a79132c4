/*
 * Chooses how a rule of 50 changes a weight of 10: to 60, 15 or 50.
 */
namespace GameModules.WeightedGenerator;

public enum WeightGenerationRuleType { Constant = 0, Percent = 5, Set = 10 }
