using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>A child's room, where all levels of this chapter are.</summary>
static class Nursery
{
    public static readonly Theme Theme = new() { Draw = static map => new NurseryModel(map), Softness = 0.2f };
}
