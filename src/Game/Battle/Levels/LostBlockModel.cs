namespace Game.Battle.Levels;

/// <summary>Of painted wood alone: it is nothing to be collected.</summary>
public sealed class LostBlockModel() : StarBlockModel([new(0xE5482F, 0.35f), new(0x2E9FE0, 0.35f), new(0x56B947, 0.35f)], star: Frame);
