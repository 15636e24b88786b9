using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>An attic at night, where all levels of this chapter are.</summary>
static class Attic
{
    public static readonly Theme Theme = new() { Draw = static map => new AtticModel(map), Softness = 0.2f };
}
