namespace Game.Battle.Arenas;

/// <summary>Dyes mats that nobody holds, where their usual yellow is too loud for the arena.</summary>
sealed class ZoneDye : VComponent
{
    public required Color Color { get; init; }
}
