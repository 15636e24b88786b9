using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3;

/// <summary>The floor of a kitchen, where all levels of this chapter are.</summary>
static class Kitchen
{
    public static readonly Theme Theme = new() { Draw = static map => new KitchenModel(map), Softness = 0.2f };
}
