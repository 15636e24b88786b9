namespace Game.Battle.Levels;

/// <summary>As violet as the cubes that one owns, with stars that shine.</summary>
public sealed class BonusCubeModel() : StarBlockModel([new(0x9A5BE8, 0.35f), new(0x7A45D0, 0.35f), new(0xB67CF2, 0.35f)], star: new(0xFFC93A, 0.6f, glow: 0.45f));
